export type SystemName = 'ios' | 'android';

export interface System {
  readonly os: SystemName;
  readonly isIOS: boolean;
  readonly isAndroid: boolean;
  /** A modal window that opens beside one of the system's own may never show. */
  readonly mayRefuseWindows: boolean;
  /** 0 on iOS. */
  readonly androidApiLevel: number;
}
