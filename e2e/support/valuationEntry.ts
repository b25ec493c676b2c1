import { expect, type Page } from '@playwright/test';
import { propertiesStore } from '@sandbox/data/properties';
import { type Sandbox, sampleAccounts, samplePlace, samplePoints } from '@sandbox/index';
import { valuationQueueStore } from '@sandbox/routes/valuationQueue';
import type { PropertyRecord, QueuedProperty } from '@/core/records/property';
import type { PropertyKind } from '@/features/valuation_entry';
import type { App, LaunchOptions } from './app';

export const QUEUE = '/valuationqueue';

/** Long enough for a few polls, which are five seconds apart. */
export const WHILE_POLLING = { timeout: 30_000 };

const button = (page: Page, name: RegExp) => page.getByRole('button', { name }).filter({ visible: true }).last();

export const nextButton = (page: Page) => button(page, /^(Next|Calculate|İleri|Hesapla)$/);
export const backButton = (page: Page) => button(page, /^(Back|Geri)$/);
export const missingFields = (page: Page) => page.getByRole('alert').filter({ hasText: 'missing field' });

const stepBar = (page: Page) => page.locator('[role=progressbar][aria-valuetext]').filter({ visible: true });

export async function expectStep(page: Page, step: number): Promise<void> {
  await expect(stepBar(page)).toHaveAttribute('aria-valuenow', String(step));
}

interface WizardOptions extends LaunchOptions {
  /** Where the device stands; `null` leaves the wizard without a point. Kadıköy by default. */
  at?: keyof typeof samplePoints | null;
}

/** Opens a wizard by its link, as the sample owner, and takes the device's position for the property's point. */
export async function openWizard(app: App, kind: PropertyKind, { at = 'kadikoy', ...options }: WizardOptions = {}) {
  const device = { ...(at && { position: samplePoints[at] }), ...options.device };
  await app.open({ as: sampleAccounts.owner, link: `tavorin://en/properties/add/${kind}`, ...options, device });
  await expectStep(app.page, 1);
  if (at) await takePosition(app.page, at);
}

/** Has the first step take the device's position, which is at that place. */
async function takePosition(page: Page, at: keyof typeof samplePoints) {
  await button(page, /^(My location|Konumum)$/).click();
  await expectPlace(page, at);
  await expect(nextButton(page)).toBeEnabled();
}

export const expectPlace = (page: Page, at: keyof typeof samplePoints) =>
  expect(page.getByTestId('search-bar').filter({ visible: true }).last()).toContainText(samplePlace(at).name);

/** Goes back to the first step, and takes another place there. */
export async function changePlace({ page, device }: Pick<App, 'page' | 'device'>, at: keyof typeof samplePoints) {
  await goToStep(page, 1);
  await device.write('position', samplePoints[at]);
  await takePosition(page, at);
}

/** Presses Next, or Back, until the wizard shows that step. */
export async function goToStep(page: Page, wanted: number): Promise<void> {
  let step = Number(await stepBar(page).getAttribute('aria-valuenow'));
  while (step !== wanted) {
    await (step < wanted ? nextButton(page) : backButton(page)).click();
    step += Math.sign(wanted - step);
    await expectStep(page, step);
    await expect(page.getByText(/^(Retrieving region data|Bölge verileri)/)).toBeHidden();
  }
}

/** Makes the queue value a property at that poll, and not at its usual third. */
export function valuateAtPoll(sandbox: Sandbox, poll: number): void {
  sandbox.state(valuationQueueStore).pollsNeeded = poll;
}

/** Runs an action that sends a property to the queue, and answers the body that was sent. */
async function sentBy(page: Page, action: () => Promise<void>): Promise<QueuedProperty> {
  const answered = page.waitForResponse(
    (answer) => answer.url().endsWith(QUEUE) && answer.request().method() === 'POST',
  );
  await action();
  return (await answered).request().postDataJSON();
}

/** Presses Calculate on the last step, and answers what was sent. */
export const calculate = (page: Page) => sentBy(page, () => button(page, /^(Calculate|Hesapla)$/).click());

/** A copy of a property of the sample portfolios (`sandbox/data/sampleProperties.ts`), after any `changes` to it. */
export function sampleProperty(sandbox: Sandbox, name: string, changes?: Partial<PropertyRecord>): PropertyRecord {
  const found = sandbox.state(propertiesStore).properties.find(({ record }) => record.Name === name);
  if (!found) throw new Error(`No sample property is called ${name}.`);
  return structuredClone(Object.assign(found.record, changes));
}

export const editModal = (page: Page) => page.getByRole('dialog', { name: /^(Edit|Düzenle)$/ });
export const confirmButton = (page: Page) => editModal(page).getByRole('button', { name: /^(Ok|Tamam)$/i });

/** Presses the edit modal's confirm button, and answers what was sent. */
export const confirmEdit = (page: Page) => sentBy(page, () => confirmButton(page).click());
