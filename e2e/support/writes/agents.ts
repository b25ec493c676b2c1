/*
 * Lists the writes around agents and consultancy requests, grouped by who is signed in. Each write
 * names its request, how to reach and submit it, and what shows or hides once it succeeds. A write
 * without a `screen` of its own carries on from where the one before it ended, so the order within
 * a group matters.
 */
import type { Page } from '@playwright/test';
import { agentById, commentsOf } from '@sandbox/data/agents';
import { sampleRequests } from '@sandbox/data/consultancies';
import { sampleAccounts } from '@sandbox/index';
import { agentComments, showAgentTab } from '../agents';
import { field } from '../auth';
import { confirmOn, leadSheet, requestCard } from '../consultancy';
import { chooseOption } from '../controls';
import { pressDialAction } from '../listings';
import { loadingEnds } from '../screens';
import { answerAlert, dialog, press, shownButton, ticked, type Write, type WriteGroup } from './write';

const { owner, agent } = sampleAccounts;

/**
 * `as const` keeps the screen's name a literal type instead of widening it to a string.
 */
const agentDetail = { screen: 'AgentDetail', params: { item: agent.id } } as const;
const requests = { screen: 'ConsultancyRequests', params: {} } as const;

const wizard = (page: Page) => page.getByTestId('rating-wizard');
const comment = (page: Page) => wizard(page).getByPlaceholder(/Describe your experience/);
const leadNote = (page: Page) => leadSheet(page).getByPlaceholder(/Anything you would like us to know/);
/**
 * A comment of one's own is known by its Delete button, so this stops matching once the comment is
 * gone.
 */
const ownComment = (page: Page) => agentComments(page).getByRole('button', { name: 'Delete' });
const closureSheet = dialog('Close Request');
/**
 * Answers a function of the page, which is the form that `success` takes.
 */
const cardButton = (id: number, name: string) => (page: Page) =>
  requestCard(page, id).getByRole('button', { name, exact: true });

/**
 * Builds a write that confirms one step on the card of the offered request. It counts as done when
 * the button is gone from the card, so `move('Accept', …)` waits for Accept to hide.
 */
const move = (button: string, request: Write['request']): Write => ({
  name: `"${button}"`,
  request,
  submit: ({ page }) => confirmOn(requestCard(page, sampleRequests.offered), button),
  success: { hides: cardButton(sampleRequests.offered, button) },
});

export const agents: WriteGroup[] = [
  {
    name: 'an agent’s page',
    launch: { as: owner },
    // Prepares two comments of the agent before the writes are listed. The first becomes the
    // owner's, so that there is one to delete, and the second gets a known number of likes.
    writes(sandbox) {
      const profile = agentById(sandbox, agent.id);
      // Without a profile both comments are undefined, and the assignments below fall on throwaway
      // objects.
      const [own, other] = profile ? commentsOf(sandbox, profile) : [];
      Object.assign(own ?? {}, { authorId: owner.id });
      // Fixes the label that the like looks for: "Like (41)" before the tap and "Like (42)" after
      // it.
      Object.assign(other ?? {}, { otherLikes: 41 });
      return [
        {
          name: 'seeing the number',
          request: 'POST /userviewing/phoneviewing',
          screen: agentDetail,
          submit: press('+90 532 000 ...'),
          success: { shows: shownButton('+90 532 000 00 02') },
          isQuiet: true,
        },
        {
          name: 'a like',
          request: 'POST /usercomments/like',
          open: ({ page }) => showAgentTab(page, 'Comments'),
          // Looks for the box while it is not ticked, so the tap adds a like and does not take one
          // back.
          submit: ({ page }) => ticked('checkbox', 'Like (41)', false)(page).click(),
          success: { shows: ticked('checkbox', 'Like (42)') },
          isQuiet: true,
        },
        {
          name: 'deleting a comment',
          request: 'DELETE /usercomments/delete',
          // The button only raises an alert; the request follows from the answer to it.
          async submit({ page }) {
            await ownComment(page).click();
            await answerAlert(page, 'Delete Only Comment');
          },
          success: { hides: ownComment },
          ignoresBody: true,
        },
        {
          name: 'a rating',
          request: 'POST /usercomments/post',
          screen: agentDetail,
          // The order follows the wizard: the comment and the certificate box are reached only
          // after the score is given and Next is pressed. Complete is left to `submit`.
          async open({ page }) {
            await pressDialAction(page, 'Rate Your Agent');
            await press('Yes')({ page });
            await page.getByRole('radiogroup', { name: 'Accessibility' }).getByRole('radio', { name: '5/5' }).click();
            await press('Next')({ page });
            await comment(page).fill('Very helpful.');
            await page.getByRole('checkbox', { name: /^I certify/ }).click();
          },
          submit: press('Complete'),
          // Finds the comment only while it still holds the text filled in above.
          keeps: (page) => comment(page).filter({ hasText: 'Very helpful.' }),
          success: { hides: wizard },
        },
      ];
    },
  },
  {
    name: 'a visitor',
    launch: {},
    writes: () => [
      {
        name: 'asking for an agent',
        request: 'POST /consultancy',
        screen: agentDetail,
        // Opens the sheet, writes the note and ticks the boxes; the names and the phone number are
        // left to `typed`.
        async open({ page }) {
          await press('Consultancy Request')({ page });
          await leadNote(page).fill('A flat in Moda');
          // The focus raises the sheet, which uncovers the boxes. They are pressed beside their links.
          await field(page, 'Name').click();
          await loadingEnds(page);
          // `all()` answers what is there at that moment without waiting, so the loading has to
          // end first.
          for (const box of await leadSheet(page).getByRole('checkbox').all()) {
            // The position counts from the box's own top left corner.
            await box.click({ position: { x: 10, y: 10 } });
          }
        },
        typed: { Name: 'Ece', 'Last Name': 'Demir', Phone: '+90 532 111 22 33' },
        submit: press('Send Request'),
        keeps: (page) => leadNote(page).filter({ hasText: 'A flat in Moda' }),
        closedByError: leadSheet,
        success: { shows: (page) => page.getByRole('tab', { name: 'Home', selected: true }) },
      },
    ],
  },
  {
    name: 'the owner’s requests',
    launch: { as: owner },
    writes: () => [
      {
        name: 'putting one away to rate it',
        request: 'PUT /consultancy/setconsultancyunvisible',
        screen: requests,
        // Continuing leads into the rating wizard, which this write does not need. It closes the
        // wizard and goes back, so that the list of requests is in front when the card is checked.
        async submit({ page }) {
          await confirmOn(requestCard(page, sampleRequests.sold), 'Rate your agent', 'Continue');
          await wizard(page).getByRole('button', { name: 'Close' }).click();
          // Several screens can each have a Back button in the page, so the last visible one is
          // pressed.
          await page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).last().click();
        },
        success: { hides: cardButton(sampleRequests.sold, 'Rate your agent') },
        isQuiet: true,
      },
      {
        name: 'cancelling',
        request: 'PUT /consultancy/cancelconsultancy',
        screen: requests,
        // An alert from an earlier attempt would still cover the card, so it is dismissed first.
        // `isVisible` answers at once, so an attempt without an alert is not held up.
        async submit({ page }) {
          if (await page.getByRole('alertdialog').isVisible())
            await page.getByRole('alertdialog').getByRole('button').click();
          await confirmOn(requestCard(page, sampleRequests.awaiting), 'Cancel Request', 'Cancel Request');
        },
        success: { hides: cardButton(sampleRequests.awaiting, 'Cancel Request') },
        // Nothing is typed here, so what has to remain is the alert that says the request cannot
        // be closed.
        keeps: (page) => page.getByRole('alertdialog').filter({ hasText: 'cannot be closed' }),
        isQuiet: true,
      },
    ],
  },
  {
    name: 'the agent’s requests',
    launch: { as: agent },
    // All four writes act on the same offered request and move it along: accepted, contacted,
    // authorized, closed. Only the first opens the screen, and changing the order would leave a
    // later one looking for a button its card does not show yet.
    writes: () => [
      { ...move('Accept', 'PUT /consultancy/setagent'), screen: requests },
      move('Contacted', 'PUT /consultancy/setconsultancystatuscontacted'),
      move('Authorized', 'PUT /consultancy/setstatussalesauthorityacquired'),
      {
        name: 'closing',
        request: 'PUT /consultancy/setconsultancystatusclosed',
        // Complete on the card opens the closure sheet, where the outcome is chosen before the
        // reason.
        async open({ page }) {
          await cardButton(sampleRequests.offered, 'Complete')(page).click();
          await chooseOption(closureSheet(page), 'How Did It Close?', 'Deal Lost/Unsuccessfully');
          await chooseOption(closureSheet(page), 'Closure Reason', 'Client could not be reached');
        },
        submit: press('Ok'),
        // The chosen reason must still stand in the sheet, not merely somewhere on the page.
        keeps: (page) => closureSheet(page).getByText('Client could not be reached'),
        closedByError: closureSheet,
        success: { shows: (page) => requestCard(page, sampleRequests.offered).getByText('Request closed/canceled.') },
      },
    ],
  },
];
