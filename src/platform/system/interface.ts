export type SystemName = 'ios' | 'android';

export interface System {
  readonly os: SystemName;
  readonly isIOS: boolean;
  readonly isAndroid: boolean;
  /** True where a modal window may fail to show if a window of the system is open at the same time. */
  readonly mayRefuseWindows: boolean;
  /** 0 on iOS. */
  readonly androidApiLevel: number;
}
