export type SystemName = 'ios' | 'android';

export interface System {
  readonly os: SystemName;
  readonly isIOS: boolean;
  readonly isAndroid: boolean;
  /** 0 on iOS. */
  readonly androidApiLevel: number;
}
