import type { Page } from '@playwright/test';
import { reportsStore } from '@sandbox/data/reports';
import { type Sandbox, sampleAccounts, samplePoints } from '@sandbox/index';
import { selectField, setNumber } from '../controls';
import { deleteValuation, valuationCard } from '../lists';
import { startAt } from '../map';
import { loadingEnds } from '../screens';
import { mainPrice, pressEdit, pressOperation, showTab } from '../valuationDetail';
import { editModal, goToStep, sampleProperty, valuateAtPoll } from '../valuationEntry';
import {
  answerAlert,
  dialog,
  photoPicked,
  press,
  pressAndAnswer,
  shownButton,
  shownText,
  ticked,
  type Write,
  type WriteGroup,
} from './write';

const { owner } = sampleAccounts;

const detailOf = (sandbox: Sandbox, name: string) =>
  ({ screen: 'ValuationDetail', params: { Id: sampleProperty(sandbox, name).Id } }) as const;

const noteEditor = (page: Page) => page.getByTitle('Notes').contentFrame().locator('[contenteditable=true]').first();
const narrowMethod = (page: Page) => page.getByRole('group', { name: 'NARROW MARKET ANALYSIS' });

const photo = (position: number, name: string, request: Write['request']): Write => ({
  name,
  request,
  open: ({ page }) => showTab(page, 'Attachments'),
  submit: press('Add a photo'),
  success: { shows: shownButton(`Photo ${position}`) },
});

export const valuations: WriteGroup[] = [
  {
    name: 'valuing a property',
    launch: { as: owner, device: { position: samplePoints.kadikoy } },
    writes(sandbox) {
      valuateAtPoll(sandbox, 1);
      return [
        {
          name: 'a new one',
          request: 'POST /valuationqueue',
          screen: { screen: 'ValuationAddHousing', params: {} },
          async open(scene) {
            await press('My location')(scene);
            await selectField(scene.page, 'Gated Community Name').waitFor();
            await loadingEnds(scene.page);
            await goToStep(scene.page, 4);
            await scene.page.getByRole('checkbox', { name: 'Security' }).click();
          },
          submit: press('Calculate'),
          keeps: ticked('checkbox', 'Security'),
          success: { shows: mainPrice },
        },
        {
          name: 'an edited one',
          request: 'POST /valuationqueue',
          needs: ['GET /tasinmaz'],
          screen: detailOf(sandbox, 'Çankaya Plot'),
          async open({ page }) {
            await showTab(page, 'Properties');
            await pressEdit(page);
            await editModal(page).getByText('On Corner').click();
          },
          submit: press('Ok'),
          keeps: (page) => editModal(page).locator('[aria-checked=true]').filter({ hasText: 'On Corner' }),
          success: { hides: editModal },
          isQuiet: true,
          holdsUser: true,
        },
        {
          name: 'one again',
          request: 'POST /valuationqueue',
          needs: ['GET /tasinmaz'],
          screen: detailOf(sandbox, 'Garden House'),
          submit: ({ page }) => pressOperation(page, 'Revaluate'),
          keeps: mainPrice,
          success: { shows: shownText('Calculating value') },
          isQuiet: true,
        },
      ];
    },
  },
  {
    name: 'a valued property',
    launch: { as: owner, device: photoPicked, ...startAt() },
    writes(sandbox) {
      sandbox.state(reportsStore).preparationMs = 0;
      return [
        {
          name: 'the method',
          request: 'POST /selectvaluation',
          screen: detailOf(sandbox, 'Moda Flat'),
          open: ({ page }) => showTab(page, 'Insights'),
          submit: ({ page }) => narrowMethod(page).getByRole('button', { name: 'Select Valuation' }).click(),
          success: { shows: (page) => narrowMethod(page).getByRole('button', { name: 'Selected' }) },
        },
        {
          name: 'the realized price',
          request: 'POST /tasinmazupdatestate',
          async open({ page }) {
            const price = Number((await mainPrice(page).innerText()).replace(/\D/g, ''));
            await pressOperation(page, 'Realized Value');
            await setNumber(page, 'Value (₺)', Math.round(price / 1000) * 1000 + 123);
          },
          submit: press('Ok'),
          keeps: (page) => dialog('Realized Value')(page).locator('input[value$="123"]'),
          success: { says: /^Thanks for your valuation feedback/, hides: dialog('Realized Value') },
        },
        {
          name: 'a report',
          request: 'POST /GenerateReport',
          screen: detailOf(sandbox, 'Garden House'),
          async open(scene) {
            await press('Get Report')(scene);
            await ticked('checkbox', 'Flood Risk', false)(scene.page).click();
          },
          submit: press('Ok'),
          keeps: ticked('checkbox', 'Flood Risk'),
          success: { hides: dialog('Get Report') },
        },
        {
          name: 'the period',
          request: 'POST /valuation/CreateAutoValuationInfo',
          async submit({ page }) {
            await pressOperation(page, 'Automatic Revaluation');
            await ticked('radio', 'Monthly', false)(page).click();
          },
          success: { says: /^Record updated/ },
        },
        {
          name: 'the note',
          request: 'POST /tasinmaznote',
          async open({ page }) {
            await showTab(page, 'Notes');
            await noteEditor(page).click();
            await page.keyboard.type('Blue gate');
          },
          submit: press('Save'),
          keeps: (page) => noteEditor(page).filter({ hasText: 'Blue gate' }),
          success: { says: /^Saved$/ },
        },
        photo(1, 'a photo’s file', 'POST /imageupload'),
        photo(2, 'a photo', 'POST /tasinmazfiles'),
        {
          name: 'deleting a photo',
          request: 'POST /tasinmazfiles',
          needs: ['GET /tasinmaz'],
          submit: pressAndAnswer('Delete: Photo 2', 'Yes'),
          success: { hides: shownButton('Photo 2') },
        },
        {
          name: 'deleting it',
          request: 'DELETE /tasinmaz',
          async submit({ page }) {
            await pressOperation(page, 'Delete');
            await answerAlert(page, 'Delete');
          },
          keeps: mainPrice,
          success: { says: /^The property has been deleted/ },
        },
        {
          name: 'deleting one by its card',
          request: 'DELETE /tasinmaz',
          screen: { screen: 'Valuations', params: {} },
          submit: ({ page }) => deleteValuation(valuationCard(page.getByTestId('valuations'), 'Corner Shop')),
          success: { hides: (page) => valuationCard(page.getByTestId('valuations'), 'Corner Shop') },
        },
      ];
    },
  },
];
