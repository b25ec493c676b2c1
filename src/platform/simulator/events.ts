/** What can happen to the device from outside, with what each event carries. */
export interface DeviceEvents {
  link: string;
}
