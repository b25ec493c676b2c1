import type { Page } from '@playwright/test';
import { ringingAlertOf } from '@sandbox/data/alerts';
import { sampleListing } from '@sandbox/data/listings';
import { sampleAccounts, samplePoints } from '@sandbox/index';
import { alertCard, goToAlertStep, pressAlertAction, startAlert } from '../alerts';
import { answerAlert, dialog, press, pressAndAnswer, shownButton, ticked, type WriteGroup } from './write';

const { owner, agent } = sampleAccounts;

const listing = { screen: 'ComparableDetail', params: { TavorinId: sampleListing().id } } as const;
const alerts = { screen: 'Assistant', params: { activeTab: 'alert' } } as const;

const list = (name: string, isChosen: boolean) => ticked('checkbox', name, isChosen);
const card = (name: string) => (page: Page) => alertCard(page, name);

export const listings: WriteGroup[] = [
  {
    name: 'favourites',
    launch: { as: owner },
    writes: () => [
      {
        name: 'a new list',
        request: 'POST /Investment/CreateFavoriteList',
        screen: listing,
        open: press('Add Favorite', 'New List'),
        typed: { 'List Name': 'Seaside' },
        submit: press('Ok'),
        success: { shows: list('Seaside', false) },
      },
      {
        name: 'renaming a list',
        request: 'PUT /Investment/UpdateFavoriteListName',
        open: press('Edit: Seaside'),
        typed: { 'List Name': 'Hilltop' },
        submit: press('Ok'),
        success: { shows: list('Hilltop', false) },
      },
      {
        name: 'adding a listing',
        request: 'POST /Investment/AddFavorite',
        submit: ({ page }) => list('Hilltop', false)(page).click(),
        success: { shows: list('Hilltop', true) },
      },
      {
        name: 'taking it out',
        request: 'DELETE /Investment/DeleteFromFavorite',
        submit: ({ page }) => list('Hilltop', true)(page).click(),
        success: { shows: list('Hilltop', false) },
        ignoresBody: true,
      },
      {
        name: 'deleting a list',
        request: 'DELETE /Investment/DeleteFavoriteList',
        submit: pressAndAnswer('Delete: Hilltop', 'Delete'),
        success: { hides: list('Hilltop', false) },
        ignoresBody: true,
      },
      {
        name: 'taking a heart back',
        request: 'DELETE /Investment/DeleteFromFavorite',
        async open({ page }) {
          await list('Near the sea', false)(page).click();
          await dialog('Add Favorite')(page).getByRole('button', { name: 'Close' }).click();
        },
        submit: press('Remove Favorite'),
        success: { shows: shownButton('Add Favorite') },
        ignoresBody: true,
      },
      {
        name: 'removing a card',
        request: 'DELETE /Investment/DeleteFromFavorite',
        screen: { screen: 'Favorites', params: {} },
        async submit({ page }) {
          await page.getByTestId('favorite-card').getByRole('button', { name: 'Remove' }).first().click();
          await answerAlert(page, 'Remove');
        },
        success: { hides: (page) => page.getByRole('tab', { name: 'My Favorites (3)' }) },
        ignoresBody: true,
      },
    ],
  },
  {
    name: 'alerts',
    launch: { as: agent, device: { position: samplePoints.kadikoy } },
    writes: () => [
      {
        name: 'editing one',
        request: 'POST /alert',
        needs: ['GET /alert'],
        screen: alerts,
        async open({ page }) {
          await pressAlertAction(alertCard(page, ringingAlertOf(agent.id).Name), 'Edit');
          await goToAlertStep(page, 5);
        },
        typed: { 'Alarm Name': 'By the Ferry' },
        submit: press('Save'),
        success: { shows: card('By the Ferry') },
      },
      {
        name: 'switching one off',
        request: 'POST /alert',
        async submit({ page }) {
          await pressAlertAction(alertCard(page, 'By the Ferry'), 'Disable');
          await answerAlert(page, 'Disable');
        },
        success: { shows: (page) => alertCard(page, 'By the Ferry').getByText('Disabled') },
      },
      {
        name: 'deleting one',
        request: 'DELETE /alert',
        submit: ({ page }) => pressAlertAction(alertCard(page, 'By the Ferry'), 'Delete'),
        success: { hides: card('By the Ferry') },
        isQuiet: true,
        ignoresBody: true,
      },
      {
        name: 'a new one',
        request: 'POST /alert',
        async open({ page }) {
          await startAlert(page);
          await press('My location')({ page });
          await page.getByTestId('point-information').waitFor();
          await goToAlertStep(page, 5);
        },
        typed: { 'Alarm Name': 'By the Park' },
        submit: press('Complete'),
        success: { shows: card('By the Park') },
      },
    ],
  },
];
