import type { CertificateRecord } from '@/core/records/certificate';
import { placeFields } from '../../geography';
import { defineStore } from '../../server';
import type { Ground } from '../../server/call';
import { seeded } from '../random';
import { daysAgo } from '../time';
import type { Agent } from './draw';

/** By user. */
const certificatesStore = defineStore(() => new Map<string, CertificateRecord[]>());

const courses = [
  { title: 'Licensed Real Estate Consultant', educator: 'Chamber of Commerce', hours: 100, extension: 'pdf' },
  { title: 'Residential Valuation', educator: 'Institute of Appraisers', hours: 40, extension: 'svg' },
  { title: 'Negotiation Skills', educator: null, hours: 0, extension: 'pdf' },
];

function sampleCertificates(imagesUrl: string, agent: Agent): CertificateRecord[] {
  const home = agent.regions[0]?.district;
  if (!home) return [];
  const count = agent.hasRocket ? courses.length : seeded('certificates', agent.id).integer(0, 2);
  const holder = encodeURIComponent(`${agent.name} ${agent.surName}`);

  return courses.slice(0, count).map(({ title, educator, hours, extension }, index) => {
    const dayOf = (daysBefore: number) => `${daysAgo(900 - 300 * index + daysBefore)}Z`;
    return {
      id: index + 1,
      url: `${imagesUrl}/certificates/${holder}/${encodeURIComponent(title)}.${extension}`,
      title,
      description: '',
      educator,
      city: placeFields(home).CityName,
      certificateDate: dayOf(0),
      educationStartDate: hours ? dayOf(40) : null,
      educationEndDate: hours ? dayOf(10) : null,
      educationHour: hours,
    };
  });
}

/** The user's own list, to read or to change. */
export function certificatesOf({ state, settings }: Ground, agent: Agent): CertificateRecord[] {
  const certificates = state(certificatesStore).get(agent.id) ?? sampleCertificates(settings.imagesUrl, agent);
  state(certificatesStore).set(agent.id, certificates);
  return certificates;
}
