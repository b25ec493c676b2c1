import type { Locator, Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/index';
import type { Target } from '@/core/navigation';
import type { App, LaunchOptions } from '../app';

export interface Scene {
  app: App;
  page: Page;
  sandbox: Sandbox;
}

type Steps = (scene: Scene) => Promise<unknown>;
type Find = (page: Page) => Locator;

/** Something that the user has the service do. */
export interface Write {
  name: string;
  /** The method and the path. */
  request: `${'GET' | 'POST' | 'PUT' | 'DELETE'} /${string}`;
  /** What else the same tap waits for. */
  needs?: readonly Write['request'][];
  /** Where it starts. Otherwise it goes on from where the write before it has ended. */
  screen?: Target;
  /** Leads to the form. */
  open?: Steps;
  /** Typed into the fields of these names, and still there after each failure. */
  typed?: Partial<Record<string, string>>;
  /** Runs once for each fault, and once more for the success. */
  submit: Steps;
  /** What else a failure must leave in sight. */
  keeps?: Find;
  /** A form that a refusal closes: a 500. It stays open if the service gives no answer. */
  closedByError?: Find;
  /** How the user learns that it is done: a false success after a fault, and required at the end. */
  success: { says?: RegExp; shows?: Find; hides?: Find };
  /** A failure may pass without a message, since the screen itself shows it. */
  isQuiet?: boolean;
  /** Nobody can leave by mistake while it is sent. The wait ends by itself. */
  holdsUser?: boolean;
  /** A deletion whose status alone says that it has happened, so that an unreadable body is no failure. */
  ignoresBody?: boolean;
}

/** Writes that share one launch of the app, in their order. */
export interface WriteGroup {
  name: string;
  launch: LaunchOptions;
  /** Runs before the launch, and may prepare the sandbox. */
  writes: (sandbox: Sandbox) => Write[];
}

export const shownButton = (name: string | RegExp) => (page: Page) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

export const shownText = (text: string | RegExp) => (page: Page) =>
  page.getByText(text).filter({ visible: true }).first();

export const dialog = (name: string) => (page: Page) => page.getByRole('dialog', { name, exact: true });

export const ticked =
  (role: 'switch' | 'radio' | 'checkbox', name: string | RegExp, checked = true) =>
  (page: Page) =>
    page.getByRole(role, { name, exact: true, checked });

/** Presses these buttons, one after the other. */
export const press =
  (...names: (string | RegExp)[]) =>
  async ({ page }: Pick<Scene, 'page'>) => {
    for (const name of names) await shownButton(name)(page).click();
  };

export const answerAlert = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();

export const pressAndAnswer = (name: string | RegExp, answer: string) => async (scene: Scene) => {
  await press(name)(scene);
  await answerAlert(scene.page, answer);
};

/** For `launch.device`: the photo that the user picks. */
export const photoPicked = {
  picker: {
    choice: {
      name: 'garden.png',
      mimeType: 'image/png',
      base64: 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==',
    },
  },
};
