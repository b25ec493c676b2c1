import { agentCards, agentPage } from '../agents';
import { requestCards, requestList } from '../consultancy';
import { type Tours, visit } from './tour';

export const agentTours: Tours = {
  Agents: {
    content: (page) => agentCards(page.getByTestId('agents')),
    async explore(page) {
      await visit(agentCards(page.getByTestId('agents')).getByRole('button'));
    },
  },
  AgentDetail: {
    content: (page) => agentPage(page).getByRole('heading', { name: 'Selin Karaca' }),
    async explore(page) {
      for (const tab of await agentPage(page).getByRole('tab').all()) await visit(tab);
    },
  },
  AgentDetailComment: {
    async explore(page) {
      const wizard = page.getByTestId('rating-wizard');
      const yes = wizard.getByRole('button', { name: 'Yes' });
      if (await visit(yes)) await visit(yes);
      await visit(wizard.getByRole('radio', { name: '5/5' }));
      await visit(wizard.getByRole('button', { name: 'Next' }));
    },
  },
  ConsultancyRequests: {
    content: (page) => requestCards(requestList(page)),
    async explore(page) {
      await visit(requestList(page).getByRole('button', { name: 'Terminate' }));
    },
  },
};
