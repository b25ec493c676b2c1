import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useMapNavigation } from '@/contexts';
import { openTavorinUrl } from '@/core/links';
import { currentScreenName, show, type Target, tabOf, watchFront } from '@/core/navigation';
import { links } from '@/platform/links';
import { hasMoved } from '@/services/geography';
import { namesPlace, setDeepLinkGeographies } from './linkGeographies';
import { type LinkTarget, resolveLink } from './resolveLink';

export interface LinkHandling {
  /** The screen of a link that arrived while there was no navigation container to show it. */
  waitingTarget: Target | null;
  /**
   * Call this once a container has opened, or the next container would open `waitingTarget` again. If the waiting link
   * leads to a web page, this opens the page.
   */
  stopWaiting: () => void;
  /** Resolves once the link that launched the app, if any, has tried to move the map. */
  checkInitialUrl: () => Promise<void>;
  /** Moves the map to the place of a link that failed to do so before. Does not open the link's screen. */
  moveMapAgain: (url: string) => Promise<unknown>;
  /**
   * Waits until the links so far have tried to move the map. If none could, returns the last link that names a place.
   * The same link is returned only once.
   */
  takeMissedLink: () => Promise<string | undefined>;
}

/**
 * Whether the target is a main tab. Main tabs show figures for the map's place, so they open only once the map is
 * there.
 */
const showsPlace = (target: LinkTarget) => 'screen' in target && tabOf(target.screen) !== undefined;

/**
 * Follows links. A link moves the map to its place and, at the same time, opens its screen or web page. Only a screen
 * that shows the map's place opens later, once the map is there.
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
