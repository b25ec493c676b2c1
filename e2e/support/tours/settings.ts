/*
 * Names the loaded content of two lists, and taps through a certificate and the profile.
 */
import { type Tours, visit } from './tour';

export const settingsTours: Tours = {
  Activities: { content: (page) => page.getByTestId('activity') },
  Certificates: {
    content: (page) => page.getByTestId('certificate'),
    // `void` drops the boolean that `visit` answers, as `explore` promises no value.
    explore: async (page) => void (await visit(page.getByTestId('certificate').getByRole('button'))),
  },
  AboutMe: {
    async explore(page) {
      // The alert this raises is answered before the tabs are tapped.
      await visit(page.getByRole('button', { name: 'Translate', exact: true }).last());
      await visit(page.getByRole('alertdialog').getByRole('button', { name: 'Translate' }));
      for (const tab of await page.getByRole('tab').all()) await visit(tab);
    },
  },
};
