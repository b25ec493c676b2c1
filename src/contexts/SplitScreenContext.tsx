import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { getStorageItem, setStorageItem } from '@/core/storage';
import { device } from '@/platform/device';

export type SplitScreenMode = 'auto' | 'always_on' | 'always_off';

export interface SplitScreenPreferenceValue {
  splitScreenMode: SplitScreenMode;
  /** Stores the mode, then applies it. If storing fails, this rejects and the mode stays as it was. */
  setSplitScreenMode: (mode: SplitScreenMode) => Promise<void>;
  /** Whether the mode and the device call for a split screen. False while loading, so that none flashes up. */
  shouldShowSplitScreen: boolean;
  isLoading: boolean;
}

export interface SplitScreenLayoutValue {
  isInSplitScreen: boolean;
  /** The content's share of the window width: 1 unless split side by side. */
  contentFlexRatio: number;
  /** The map's share of the window width: 0 unless split side by side. */
  mapFlexRatio: number;
  splitDirection: 'row' | 'column';
  isDragging: boolean;
}

const STORAGE_KEY = 'split_screen_preference';

export const unsplitLayout: SplitScreenLayoutValue = {
  isInSplitScreen: false,
  contentFlexRatio: 1,
  mapFlexRatio: 0,
  splitDirection: 'row',
  isDragging: false,
};

const SplitScreenPreferenceContext = createContext<SplitScreenPreferenceValue>({
  splitScreenMode: 'auto',
  setSplitScreenMode: async () => {},
  shouldShowSplitScreen: false,
  isLoading: true,
});

const SplitScreenLayoutContext = createContext(unsplitLayout);

export const SplitScreenLayoutProvider = SplitScreenLayoutContext.Provider;

async function readStoredMode(): Promise<SplitScreenMode> {
  const stored = await getStorageItem(STORAGE_KEY);
  return stored === 'always_on' || stored === 'always_off' ? stored : 'auto';
}

export function SplitScreenPreferenceProvider({ children }: PropsWithChildren) {
  const [mode, setMode] = useState<SplitScreenMode | null>(null);

  useEffect(() => {
    void readStoredMode().then(setMode);
  }, []);

  async function setSplitScreenMode(next: SplitScreenMode) {
    await setStorageItem(STORAGE_KEY, next);
    setMode(next);
  }

  const value: SplitScreenPreferenceValue = {
    splitScreenMode: mode ?? 'auto',
    setSplitScreenMode,
    shouldShowSplitScreen: mode === 'always_on' || (mode === 'auto' && device.isTablet),
    isLoading: mode === null,
  };

  return <SplitScreenPreferenceContext value={value}>{children}</SplitScreenPreferenceContext>;
}

export function useSplitScreenPreference(): SplitScreenPreferenceValue {
  return useContext(SplitScreenPreferenceContext);
}

export function useSplitScreenLayout(): SplitScreenLayoutValue {
  return useContext(SplitScreenLayoutContext);
}

export function useSplitScreenContext(): SplitScreenPreferenceValue & SplitScreenLayoutValue {
  return { ...useSplitScreenPreference(), ...useSplitScreenLayout() };
}
