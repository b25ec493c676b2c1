import { type Place, placeFields, samplePlace } from '../geography';
import { defineStore } from '../server';
import { seeded } from './random';
import { sampleAccounts } from './sampleAccounts';

export interface Agent {
  id: string;
  name: string;
  surName: string;
  officeName: string;
  /** The district that the agent works in. */
  area: Place;
}

const others = [
  ['Kerem', 'Öztürk', 'Boğaz Emlak', 'besiktas'],
  ['Elif', 'Şahin', 'Başkent Konut', 'cankaya'],
  ['Burak', 'Demir', 'Kordon Gayrimenkul', 'konak'],
  ['Lucía', 'Navarro', 'Fincas del Centro', 'madrid'],
  ['Tiago', 'Ferreira', 'Casas do Tejo', 'lisboa'],
] as const;

/** The professionals whose profiles are listed. */
export const agentsStore = defineStore((): Agent[] => {
  const { id, name, surName } = sampleAccounts.agent;
  return [
    { id, name, surName, officeName: 'Moda Gayrimenkul', area: samplePlace('kadikoy') },
    ...others.map(([name, surName, officeName, near]) => ({
      id: seeded('agent', name, surName).uuid(),
      name,
      surName,
      officeName,
      area: samplePlace(near),
    })),
  ];
});

/** An agent as the service's lists name one. */
export function agentRow({ id, name, surName, officeName, area }: Agent) {
  return {
    Id: id,
    Name: name,
    Surname: surName,
    OfficeName: officeName,
    ...placeFields(area),
    CenterLat: area.center.latitude,
    CenterLon: area.center.longitude,
  };
}
