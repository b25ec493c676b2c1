import { ownProperty } from '../data/properties';
import { addReport, ReportStatus, reportRow, reportsOf, reportsStore, statusOf } from '../data/reports';
import { DAY } from '../data/time';
import { escapeMarkup } from '../media/markup';
import { makePdf, type PdfContent } from '../media/pdf';
import { fileResponse, pageResponse } from '../media/responses';
import { type Call, get, post, refuse } from '../server';

const LANGUAGES = ['tr', 'en', 'es', 'pt'];
const FEATURE_COUNT = 24;

/** What the QR code on a printed report holds. */
export const reportCheckUrl = ({ websiteUrl }: { websiteUrl: string }, id: number) => `${websiteUrl}/report/${id}`;

function requireOwnId({ user }: Call, ...sentIds: string[]) {
  if (sentIds.some((id) => id !== user().id)) refuse(403, 'UserId must be the signed-in user.');
}

function readyReport({ state }: Call, id: string | undefined) {
  const report = state(reportsStore).reports.find((candidate) => String(candidate.id) === id);
  return report && statusOf(state, report) === ReportStatus.Ready ? report : undefined;
}

function asHtml({ subtitle = '', sections }: PdfContent): string {
  const line = ([label, value]: [string, string]) => `${escapeMarkup(label)}: <b>${escapeMarkup(value)}</b>`;
  const blocks = sections.map(({ heading, rows }) => `<h3>${escapeMarkup(heading)}</h3>${rows.map(line).join('<br>')}`);
  return `<p>${escapeMarkup(subtitle)}</p>${blocks.join('')}`;
}

export const reportRoutes = [
  get('apiUrl', '/tasinmazreport', (call) => {
    const { record } = ownProperty(call, call.query.number('TasinmazId'));
    requireOwnId(call, call.query.text('UserId'));
    return { Data: reportsOf(call.state, record.Id).map((report) => reportRow(call.state, report)) };
  }),

  post('apiUrl', '/GenerateReport', (call) => {
    const { body, query, state } = call;
    const property = ownProperty(call, body.number('TasinmazId'));
    requireOwnId(call, query.require('IsRent', 'Lang').text('UserId'), body.require('WithDetail').text('UserId'));
    if (LANGUAGES[body.number('Language') - 1] !== body.text('Lang')) refuse(400, 'Lang and Language must agree.');
    const features = Object.entries(body.record('ReportFeatures').as<Record<string, boolean>>());
    if (features.length !== FEATURE_COUNT) refuse(400, `ReportFeatures must have ${FEATURE_COUNT} switches.`);

    const result = property.valuations.find(({ IsSelected }) => IsSelected);
    if (!result?.QualityControl) return refuse(400, 'No report is made of valuations below the least score.');
    if (Date.now() - Date.parse(`${result.CreateDate}Z`) > 30 * DAY) return 'The valuation is older than 30 days.';

    const sections = features.filter(([, isWanted]) => isWanted).map(([name]) => name);
    const order = { isRent: body.flag('IsRent'), currency: body.number('CurrencyId'), sections };
    return reportRow(state, addReport(state, property, order));
  }),

  get('imagesUrl', '/reports/:user/:id/:file', async (call) => {
    const report = readyReport(call, call.param('id'));
    if (report?.userId !== call.param('user') || call.param('file') !== `${report.id}.pdf`) {
      return refuse(404, 'There is no such report.');
    }
    const check: PdfContent['sections'][number] = {
      heading: 'Check this report',
      rows: [['Text of its QR code', reportCheckUrl(call.settings, report.id)]],
    };
    const pdf = await makePdf({ ...report.content, sections: [...report.content.sections, check] });
    return fileResponse(pdf, 'application/pdf');
  }),

  get('websiteUrl', '/report/:id', (call) => {
    const report = readyReport(call, call.param('id'));
    if (!report) return pageResponse('Unknown report');
    return pageResponse(`${report.content.title} is genuine`, asHtml(report.content));
  }),

  // A sandboxed frame can't show a PDF, so a report is written out, and any other document is named.
  get('websiteUrl', '/pdf/web/viewer.html', (call) => {
    const file = call.query.text('file');
    const report = readyReport(call, /\/reports\/.+\/(\d+)\.pdf$/.exec(file)?.[1]);
    if (report) return pageResponse(report.content.title, asHtml(report.content));
    return pageResponse('PDF viewer', `<p>This page stands in for <code>${escapeMarkup(file)}</code>.</p>`);
  }),
];
