import { type Tours, visit } from './tour';

export const contactTours: Tours = {
  ContactDetail: {
    async explore(page) {
      for (const tab of await page.getByRole('tab').all()) await visit(tab);
    },
  },
};
