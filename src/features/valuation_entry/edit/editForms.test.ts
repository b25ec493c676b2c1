import '@testing/sandbox';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement, createRef, type PropsWithChildren, type ReactElement } from 'react';
import { LanguageProvider, ThemeProvider, UserProvider } from '@/contexts';
import type { PropertyRecord } from '@/core/records/property';
import { createValidity } from '../form';
import { HelpProvider } from '../help/HelpProvider';
import { kindOfProperty } from '../propertyKind';
import type { EditFormHandle } from './definition';
import { editForms } from './editForms';

const wrapper = ({ children }: PropsWithChildren) =>
  [ThemeProvider, UserProvider, LanguageProvider].reduce<ReactElement>(
    (inner, Provider) => createElement(Provider, null, inner),
    createElement(HelpProvider, { kind: 'housing', showInfoBox() {}, children }),
  );

// biome-ignore format: a table
const shop = { PropertyCategory: 2, Type: 340, UnitType: 10, PropertyFloorType: 20, GroundFloorClosedArea: 85, Entresol: 30, StoreArea: 20 };
const office = { PropertyCategory: 2, Type: 310, SubType: 130, FloorCount: 8, FloorNumber: 5, Room: 4, Area: 140 };
const plot = { PropertyCategory: 3, Type: 210, Area: 640, HMax: 15.5, MaxFloor: 5, TAKS: 0.35, KAKS: 1.5 };
const vineyard = { PropertyCategory: 3, Type: 235, Area: 8200, CurrentPeriodProductionType: 500 };
const flat = { PropertyCategory: 1, Type: 10, CountryId: 2, ApartmentType: 10, Room: 2, BathRoom: 2, Area: 85 };
const floors = { FloorCount: 4, FloorNumber: 2 };

test.each<[name: string, stored: Partial<PropertyRecord>, choices: string[], sent: Partial<PropertyRecord>]>([
  ['a shop on one floor', shop, ['Single Floor'], { GroundFloorClosedArea: 85, Entresol: 0, StoreArea: 0 }],
  ['a shop on several floors again', shop, ['Single Floor', 'Multi-story'], { Entresol: 30, StoreArea: 20 }],
  [
    'an independent shop',
    { ...shop, UnitType: 20, ...floors },
    ['Independent Section'],
    { Entresol: 30, FloorCount: 0 },
  ],
  ['a detached office', office, ['Detached Office'], { FloorCount: 8, FloorNumber: 0 }],
  ['a plot in a village', plot, ['In Village'], { Type: 290, HMax: 3.5, MaxFloor: 1, TAKS: 0, KAKS: 0.05 }],
  ['a plot in a village, as it is stored', { ...plot, Type: 290 }, ['Vacant'], { HMax: 15.5, KAKS: 1.5 }],
  ['a vineyard, as it is stored', vineyard, ['Vineyard, Garden'], { CurrentPeriodProductionType: 500 }],
  ['a field', vineyard, ['Crop Field'], { CurrentPeriodProductionType: null }],
  ['a studio', { ...flat, ...floors }, ['Studio Apartment'], { Room: 0, BathRoom: 1 }],
  ['a studio, as it is stored', { ...flat, ...floors, ApartmentType: 70 }, ['Standard'], { Room: 2, BathRoom: 2 }],
])('%s is sent without what the user has hidden, and with the rest', async (_, fields, choices, sent) => {
  const stored: PropertyRecord = { Id: 3, Latitude: 40.4, Longitude: -3.7, ...fields };
  const ref = createRef<EditFormHandle>();
  const { Body } = editForms[kindOfProperty(stored)];
  render(createElement(Body, { ref, stored, validity: createValidity() }), { wrapper });
  for (const name of choices) fireEvent.press(await screen.findByRole('radio', { name }, { timeout: 5000 }));

  const edit = ref.current?.confirm();
  act(() => expect(edit?.(stored)).toMatchObject(sent));
});
