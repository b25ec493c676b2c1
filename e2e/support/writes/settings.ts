import type { Page } from '@playwright/test';
import { outboxStore } from '@sandbox/data/outbox';
import { sampleAccounts } from '@sandbox/index';
import { button, codeBox, enterCode, field } from '../auth';
import { loadingEnds, showScreen } from '../screens';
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

const { owner, agent } = sampleAccounts;
const NEW_NUMBER = '+905551112233';

const account = { screen: 'Account', params: {} } as const;
const profile = { screen: 'ProfileInformation', params: {} } as const;

const flip = (name: string, from: boolean): Pick<Write, 'submit' | 'success'> => ({
  submit: ({ page }) => ticked('switch', name, from)(page).click(),
  success: { hides: ticked('switch', name, from) },
});

const pick = (name: RegExp): Pick<Write, 'submit' | 'keeps' | 'success'> => ({
  submit: ({ page }) => ticked('radio', name, false)(page).click(),
  success: { hides: ticked('radio', name, false) },
});

/** A section of the profile is saved as the user leaves it, and its row then tells what is stored. */
const section = (row: string, edit: (page: Page) => Promise<void>, stored: string): Write => ({
  name: `the section "${row}"`,
  request: 'PUT /users/UpdateUserProfileDetail',
  screen: profile,
  async submit(scene) {
    await press(row)(scene);
    await edit(scene.page);
    await press('Back')(scene);
  },
  success: { shows: (page) => shownButton(row)(page).filter({ hasText: stored }) },
});

const certificate = (title: string, name: string, request: Write['request']): Write => ({
  name,
  request,
  screen: { screen: 'Certificates', params: {} },
  async open({ page }) {
    await press('Add Certificate', 'Certificate File')({ page });
    await page.getByText('File loaded').waitFor();
  },
  typed: { 'Certificate Title': title },
  submit: press('Ok'),
  success: { hides: dialog('Add Certificate') },
});

export const settings: WriteGroup[] = [
  {
    name: 'the account',
    launch: { as: owner },
    writes: () => [
      {
        name: 'two-step verification',
        request: 'PUT /users/UpdateUserProfileInfo',
        screen: account,
        ...flip('Use 2-Step Verification', false),
      },
      {
        name: 'a new password',
        request: 'POST /users/changepassword',
        open: press('Change Your Password'),
        typed: {
          'Existing Password': owner.password,
          'New Password': 'Other34!x',
          'Confirm New Password': 'Other34!x',
        },
        submit: press('Ok'),
        success: { hides: dialog('Change Your Password') },
      },
      {
        name: 'a link to reset the password',
        request: 'POST /userforgotpassword/newtoken',
        async submit(scene) {
          await press('Change Your Password')(scene);
          await scene.page.getByRole('link', { name: 'Forgot password?' }).click();
          await answerAlert(scene.page, 'Send Link');
        },
        success: { says: /^We have sent the password reset link/ },
      },
      {
        name: 'the details, on leaving',
        request: 'PUT /users/UpdateUserProfileInfo',
        async submit({ page }) {
          await showScreen(page, account);
          // A failed save is still there on reopening.
          await page.getByRole('radio', { name: 'Public Employee', exact: true }).check();
          await press('Back')({ page });
        },
        success: {},
      },
      {
        name: 'a code for a new address',
        request: 'POST /verification/sevc',
        screen: account,
        typed: { 'E-mail': 'deniz.new@example.com' },
        submit: press('Verify your e-mail'),
        success: { shows: (page) => codeBox(page, 1) },
        isQuiet: true,
      },
      {
        name: 'proving a new number',
        request: 'POST /verification/validatecode',
        screen: account,
        typed: { Phone: NEW_NUMBER },
        async submit({ page, sandbox }) {
          // The service sends an address only five codes in a row.
          sandbox.state(outboxStore).length = 0;
          await button(page, 'Verify your phone').click();
          await codeBox(page, 1).waitFor();
          await loadingEnds(page);
          await enterCode(page, sandbox, NEW_NUMBER);
        },
        success: { hides: shownButton('Verify your phone') },
      },
    ],
  },
  {
    name: 'the end of the account',
    launch: { as: owner },
    writes: () => [
      {
        name: 'deleting it',
        request: 'DELETE /users',
        screen: account,
        async submit(scene) {
          await press('Delete Account')(scene);
          await scene.page.getByRole('alertdialog').getByRole('textbox').fill('Delete Account');
          await answerAlert(scene.page, 'Delete');
        },
        success: { hides: shownButton('Sign Out') },
        ignoresBody: true,
      },
    ],
  },
  {
    name: 'the preferences',
    launch: { as: agent },
    writes: () => [
      {
        name: 'a consent',
        request: 'PUT /users/updateuserpermission',
        screen: { screen: 'Notifications', params: {} },
        ...flip('SMS', true),
      },
      {
        name: 'the availability',
        request: 'PUT /users/setusernotavailable',
        screen: { screen: 'Availability', params: {} },
        ...pick(/Not Available/),
      },
      {
        name: 'the currency, in a header',
        request: 'PUT /users/currency',
        screen: { screen: 'Favorites', params: {} },
        async submit(scene) {
          await press('Currency')(scene);
          await scene.page.getByText('$ USD').click();
        },
        success: { shows: shownText('$/m²') },
        isQuiet: true,
      },
      {
        name: 'the currency',
        request: 'PUT /users/currency',
        screen: { screen: 'Currency', params: {} },
        ...pick(/EUR/),
      },
      {
        name: 'the language',
        request: 'PUT /users/language',
        screen: { screen: 'Languages', params: {} },
        ...pick(/Español/),
      },
    ],
  },
  {
    name: 'the profile',
    launch: { as: agent, device: photoPicked },
    writes: () => [
      {
        name: 'what it shows',
        request: 'PUT /users/UpdateProfileVisibility',
        screen: profile,
        ...flip('Comments', true),
      },
      {
        name: 'the photo',
        request: 'POST /useravatarupload',
        async submit(scene) {
          await press('Select From Photos')(scene);
          await scene.page.getByRole('menuitem', { name: 'Select From Photos' }).click();
        },
        success: { says: /^Avatar updated/ },
      },
      section('Languages Served', (page) => page.getByRole('checkbox', { name: /Português/ }).check(), '3'),
      section('Real Estate Agency Details', (page) => field(page, 'Real Estate Office Name').fill('Moda X'), 'Moda X'),
      section('About Me', (page) => field(page, 'Slogan').fill('By The Sea'), 'By The Sea'),
      {
        name: 'the office’s logo',
        request: 'POST /userofficelogoupload',
        open: press('Real Estate Agency Details'),
        typed: { 'Real Estate Office Name': 'Moda Homes' },
        submit: press('Click to upload logo'),
        success: { shows: (page) => shownButton('Click to upload logo')(page).locator('img[src*=uploads]') },
      },
      {
        name: 'translating the slogan',
        request: 'POST /translate',
        screen: profile,
        async open({ page }) {
          await press('About Me')({ page });
          await page.frameLocator('iframe').getByText('Prices that rest on data').waitFor();
          await shownButton('Translate')(page).scrollIntoViewIfNeeded();
        },
        typed: { Slogan: 'By The Ferry' },
        submit: pressAndAnswer('Translate', 'Translate'),
        success: {},
      },
      certificate('Appraisal', 'a certificate’s file', 'POST /usercertificateupload'),
      certificate('Surveying', 'a certificate', 'POST /users/addcertificates'),
      {
        name: 'deleting a certificate',
        request: 'DELETE /users/deletecertificate',
        submit: press('Delete: Surveying'),
        success: { hides: shownButton('Surveying') },
        ignoresBody: true,
      },
    ],
  },
];
