import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useMapNavigation } from '@/contexts';
import { openTavorinUrl } from '@/core/links';
import { currentScreenName, show, type Target, tabOf, watchFront } from '@/core/navigation';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { links } from '@/platform/links';
import { hasMoved } from '@/services/geography';
import { namesPlace, setDeepLinkGeographies } from './linkGeographies';
import { type LinkTarget, resolveLink } from './resolveLink';

export interface LinkHandling {
  /** The screen of a link that arrived while there was no container to open it in. */
  waitingTarget: Target | null;
  /** To be called once a container has opened (at `waitingTarget`, if there was one), so that no link opens twice. */
  stopWaiting: () => void;
  /** Resolves once the link that launched the app, if any, has moved the map. */
  checkInitialUrl: () => Promise<void>;
  /** Moves the map to the place of a missed link, and opens nothing. */
  moveMapAgain: (url: string) => Promise<unknown>;
  /** Waits for the links so far to move the map. If none could, returns (only once) the last that names a place. */
  takeMissedLink: () => Promise<string | undefined>;
}

/** The main tabs show figures for the map's place. Opened too early, they would show those of the previous place. */
const showsPlace = (target: LinkTarget) => 'screen' in target && tabOf(target.screen) !== undefined;

/**
 * Follows links. Each moves the map to its place and opens its screen or web page, both at once. Only a screen that
 * shows the map's place waits until the map is there.
 */
export function useLinks(): LinkHandling {
  const map = useMapNavigation();
  const [waiting, setWaiting] = useState<LinkTarget | null>(null);
  const moves = useRef<Promise<boolean>>(undefined);
  const placeLink = useRef<string>(undefined);

  function moveMap(url: string, isStillWanted?: () => boolean) {
    if (namesPlace(url)) placeLink.current = url;
    const move = setDeepLinkGeographies(url, map, isStillWanted);
    const both = Promise.all([moves.current, move.then(hasMoved)]);
    moves.current = both.then((moved) => moved.includes(true));
    return move;
  }

  function open(target: LinkTarget) {
    if ('screen' in target) show(target);
    else void openTavorinUrl(target.webPath);
  }

  const handleLink = useEffectEvent((url: string) => {
    const screen = currentScreenName();
    if (screen === 'ForceUpdate') return;

    inAppBrowser.close();
    const target = resolveLink(url);
    if (screen && target && namesPlace(url) && showsPlace(target)) {
      const isStillInFront = watchFront();
      void map.moveThenOpen(
        () => moveMap(url, isStillInFront),
        () => open(target),
      );
      return;
    }

    void moveMap(url);
    if (!target) return;
    if (screen) open(target);
    else setWaiting(target);
  });

  useEffect(() => links.subscribe((url) => handleLink(url)), []);

  return {
    waitingTarget: waiting && 'screen' in waiting ? waiting : null,

    stopWaiting() {
      if (waiting && 'webPath' in waiting) open(waiting);
      setWaiting(null);
    },

    async checkInitialUrl() {
      const url = await links.getInitialUrl().catch(console.error);
      if (!url) return;
      setWaiting(resolveLink(url));
      await moveMap(url);
    },

    moveMapAgain: moveMap,

    async takeMissedLink() {
      const hasMovedMap = await moves.current;
      const link = placeLink.current;
      placeLink.current = undefined;
      return hasMovedMap ? undefined : link;
    },
  };
}
