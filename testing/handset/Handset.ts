import { setTimeout as sleep } from 'node:timers/promises';
import type * as Navigation from '@/core/navigation';
import type { Faults } from './Faults';
import { findLayoutFaults } from './layoutFaults';
import type { nativeSide } from './native';
import type { Device } from './native/host';
import type { PushMessage } from './native/pushes';
import {
  isControl,
  isLoader,
  isTouchable,
  labelOf,
  matches,
  type Name,
  roleOf,
  shownIn,
  stateOf,
  textsIn,
  topModal,
} from './screen';
import { type Frame, isInput, isScrollView, ownersOf, pageFrame, type View } from './view';

export type NativeSide = typeof nativeSide;
type RemoteControl = Pick<typeof Navigation, 'currentScreenName' | 'returnToTabs' | 'show'>;

const POLL_MS = 20;
const QUIET_MS = 200;
/** Only a failure waits this long, so it can allow for a crowded machine. */
const PATIENCE_MS = 90_000;
/** Counted and not timed, so that a slow machine changes nothing. No screen needs a third of it. */
const MOST_UNPROMPTED_COMMITS = 300;

const isRemoteControl = (exports?: object): exports is RemoteControl =>
  ['currentScreenName', 'returnToTabs', 'show'].every((name) => Object.hasOwn(exports ?? {}, name));

/** One launch of the app, as a journey drives it. */
export class Handset {
  private readonly processorAtLaunch = process.cpuUsage();
  private remoteControl?: RemoteControl;
  /** For how many polls nothing has changed. Polls and not time, since a stalled process is not an app at rest. */
  private quiet = { changes: 0, polls: 0 };

  constructor(
    private readonly native: NativeSide,
    private readonly device: Device,
    private readonly faults: Faults,
  ) {}

  /** Ends the app, and lists what has gone wrong in it. */
  close(): string[] {
    this.native.stop();
    return this.faults.close();
  }

  /** Since the launch. The time is the whole process's, with the sandbox and the stand-in. */
  cost(): { modulesEvaluated: number; processorMs: number } {
    const { user, system } = process.cpuUsage(this.processorAtLaunch);
    return { modulesEvaluated: this.native.evaluated.length, processorMs: (user + system) / 1000 };
  }

  /** The app's own navigation, found among the bundle's modules. */
  private get navigation() {
    this.remoteControl ??= this.native.evaluated.map(({ exports }) => exports).find(isRemoteControl);
    return this.remoteControl;
  }

  private get window() {
    return topModal(this.native.mountedViews.values()) ?? this.native.root;
  }

  screenInFront = () => this.navigation?.currentScreenName();
  /** A member of a native module, as `Module.member`. */
  hasUsed = (member: string) => this.native.usedMembers.has(member);
  texts = () => textsIn(this.window);
  layoutFaults = () => findLayoutFaults(shownIn(this.window), this.device, this.native.shrunkSizes());

  labels = (role?: string) => this.controls(role).map(labelOf);

  /** Where a control is in its window. */
  frameOf(name: string): Frame {
    const control = this.controls().find((view) => labelOf(view) === name);
    if (!control) throw new Error(`There is no ${name} among ${this.labels().join(', ')}`);
    return pageFrame(control);
  }

  private controls(role?: string): View[] {
    return shownIn(this.window).filter((view) => isControl(view) && (!role || roleOf(view) === role));
  }

  /** Waits for something. Gives up at once when the app has crashed or renders without end. */
  async until<Found>(what: string | (() => string), find: () => Found | false | undefined): Promise<Found> {
    const { activity } = this.native;
    for (const deadline = Date.now() + PATIENCE_MS; ; await sleep(POLL_MS)) {
      if (activity.hasCrashed) throw new Error('The app has crashed.');
      if (activity.unpromptedCommits > MOST_UNPROMPTED_COMMITS) {
        throw new Error(`React commits without end on ${this.screenInFront()}, though nothing happens.`);
      }
      const found = find();
      if (found) return found;
      if (Date.now() < deadline) continue;
      const awaited = typeof what === 'string' ? what : what();
      throw new Error(`Waited in vain for ${awaited}. ${this.screenInFront()} shows: ${this.texts().join(' | ')}`);
    }
  }

  /** Waits until no request is under way, no loader is in sight, and React has been quiet for a while. */
  async rest(quietMs = QUIET_MS): Promise<void> {
    const { activity, isRendering } = this.native;
    const loaders = () =>
      shownIn(this.window).filter((view) => isLoader(view) && pageFrame(view).y < this.device.viewport.height);
    await this.until(
      () => `rest (${[`${activity.requests} requests`, ...loaders().map(ownersOf)].join('; ')})`,
      () => {
        const isBusy = activity.requests > 0 || isRendering() || activity.changes !== this.quiet.changes;
        this.quiet = { changes: activity.changes, polls: isBusy ? 0 : this.quiet.polls + 1 };
        return this.quiet.polls * POLL_MS >= quietMs && loaders().length === 0;
      },
    );
    activity.unpromptedCommits = 0;
  }

  /** Waits until a screen is in front, and at rest. */
  async reach(screen: Navigation.ScreenName): Promise<void> {
    await this.until(screen, () => this.screenInFront() === screen);
    await this.rest();
  }

  async see(text: Name): Promise<void> {
    await this.until(`the text ${text}`, () => this.texts().some((shown) => matches(shown, text)));
  }

  /** Returns to the tabs, and shows these screens one over the other. */
  async show(...targets: Navigation.Target[]): Promise<void> {
    const { guard, copy, prompt } = this.native;
    prompt();
    guard(() => this.navigation?.returnToTabs());
    await this.rest(POLL_MS);
    for (const target of targets) {
      prompt();
      guard(() => this.navigation?.show(copy(target)));
      await this.reach(target.screen);
    }
  }

  /** Taps the last enabled control of that name, as soon as there is one. */
  async tap(name: Name, role?: string, meanwhile?: () => void): Promise<void> {
    const isWanted = (view: View) =>
      !isInput(view) && !stateOf(view).disabled && isTouchable(view) && matches(labelOf(view), name);
    const awaited = () => `the control ${name} among ${this.labels().join(', ')}`;
    this.native.tap(await this.until(awaited, () => this.controls(role).findLast(isWanted)), meanwhile);
    await sleep(POLL_MS);
  }

  async type(field: Name, text: string): Promise<void> {
    const isWanted = (view: View) => isInput(view) && matches(labelOf(view), field);
    const input = await this.until(`the field ${field}`, () => this.controls().findLast(isWanted));
    this.native.prompt();
    this.native.focus(input);
    await this.rest(POLL_MS);
    this.native.type(input, text);
    await this.rest(POLL_MS);
  }

  /** The name of the field that the keyboard is up for. */
  keyboardField(): string | undefined {
    const field = this.native.keyboardField();
    return field && labelOf(field);
  }

  /** Tells the app that the keyboard has come up, and how much of the window it covers. */
  raiseKeyboard(height = 0): void {
    this.native.prompt();
    this.native.coverWithKeyboard(height);
    this.native.emit('keyboardDidShow', { endCoordinates: {} });
  }

  /** The keyboard's return key. */
  pressReturn = () => this.native.pressReturn();

  /** Scrolls each list by its height, and answers whether any has moved. */
  scrollOn(): boolean {
    const moves = (view: View) => {
      const before = view.scrolled;
      this.native.scroll(view, before.x, before.y + view.frame.height);
      return view.scrolled !== before;
    };
    const hasMoved = shownIn(this.window).filter(isScrollView).filter(moves).length > 0;
    if (hasMoved) this.native.prompt();
    return hasMoved;
  }

  /** Android's back key. */
  pressBack(): void {
    this.native.prompt();
    this.native.emit('hardwareBackPress', null);
  }

  /** A press on a push message while the app is in memory. */
  pressPush(message: PushMessage): void {
    this.native.prompt();
    this.native.pressPush(message);
  }

  /** A link into the running app. */
  openLink(url: string): void {
    this.native.prompt();
    this.native.emit('url', { url });
  }
}
