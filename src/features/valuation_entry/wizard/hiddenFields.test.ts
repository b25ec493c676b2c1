import { act, render } from '@testing-library/react-native';
import { type ComponentType, createElement, type PropsWithChildren, type ReactElement } from 'react';
import { LanguageProvider, ThemeProvider, UserProvider } from '@/contexts';
import { CommercialType, FloorType, HousingType, LandType, OfficeType, PlotType, ShopUnitType } from '@/core/options';
import type { QueuedProperty } from '@/core/records/property';
import { Countries } from '@/core/reference';
import { files, Languages } from '@/locales';
import { newCommercialRecord } from '../commercial/commercialRecord';
import { AreaInformation } from '../commercial/sections/AreaInformation';
import { newCommercialValues, withUnitType } from '../commercial/values';
import { Possibilities as CommercialPossibilities } from '../commercial/wizard/Possibilities';
import { TypeInformation } from '../commercial/wizard/TypeInformation';
import { createForm, type Form } from '../form';
import { HelpProvider } from '../help/HelpProvider';
import { AdditionalFeatures } from '../housing/features/AdditionalFeatures';
import { ResidentialFeatures } from '../housing/features/ResidentialFeatures';
import { withUsualValues } from '../housing/features/usualValues';
import { newHousingRecord } from '../housing/housingRecord';
import { newHousingValues, STUDIO } from '../housing/values';
import { newLandRecord } from '../land/landRecord';
import { CropInformation, LandFeatures } from '../land/pages';
import { hasCrops, newLandValues } from '../land/values';
import { newPlotRecord } from '../plot/plotRecord';
import { newPlotValues } from '../plot/values';
import { ZoningInformation } from '../plot/wizard/ZoningInformation';
import type { NewPropertyContext, StepProps } from './definition';
import { newPropertyFields } from './newProperty';

jest.useFakeTimers({ now: 0 });

const t = files[Languages.En];
const place = { coordinate: { latitude: 41, longitude: 29 }, address: 'Moda 1', name: 'Moda', countryId: 1 };
const context = { common: newPropertyFields({ place, creatorId: 'u', contactIds: [] }), locale: 'en-US' };

const wrapper = ({ children }: PropsWithChildren) =>
  [ThemeProvider, UserProvider, LanguageProvider].reduce<ReactElement>(
    (inner, Provider) => createElement(Provider, null, inner),
    createElement(HelpProvider, { kind: 'housing', showInfoBox() {}, children }),
  );

interface Kind<Values> {
  open: () => Form<Values>;
  pages: (values: Values) => ComponentType<StepProps<Values>>[];
  toRecord: (values: Values, context: NewPropertyContext) => QueuedProperty;
  types: Partial<Values>[];
}

/** Fills in every field of the type's steps in turn, unless it makes the type. */
function fillIn<Values extends object>(form: Form<Values>, { pages }: Kind<Values>, type: Partial<Values>) {
  act(() => form.set(type));
  return pages(form.get()).map((Page) => {
    const page = render(createElement(Page, { form, place }), { wrapper });
    const figures = Object.entries(form.watchFields().seen).flatMap(([name, value]) => {
      if (name in type || Array.isArray(value) || typeof value === 'boolean') return [];
      return [[name, typeof value === 'string' ? '7' : 7]];
    });
    act(() => form.set(Object.fromEntries(figures)));
    const fields = form.watchFields();
    page.unmount();
    return fields;
  });
}

function testKind<Values extends object>(name: string, kind: Kind<Values>) {
  test(`${name} of any type is sent without what was entered for the types before it`, () => {
    const form = kind.open();
    for (const type of kind.types) fillIn(form, kind, type);

    for (const type of kind.types) {
      const steps = fillIn(form, kind, type);
      const fresh = kind.open();
      fresh.set(Object.assign({}, type, ...steps.map(({ seen }) => seen)));
      expect(kind.toRecord(form.valuesOf(steps), context)).toEqual(kind.toRecord(fresh.get(), context));
    }
  });
}

testKind('commercial property', {
  open: () => createForm(newCommercialValues(), { complete: withUnitType }),
  pages: () => [TypeInformation, AreaInformation, CommercialPossibilities],
  toRecord: newCommercialRecord,
  types: [
    { commercialType: CommercialType.Shop, unitType: ShopUnitType.Independent, floorType: FloorType.Single },
    { commercialType: CommercialType.Shop, unitType: ShopUnitType.Independent, floorType: FloorType.Several },
    { commercialType: CommercialType.Shop, unitType: ShopUnitType.Detached },
    { commercialType: CommercialType.Office, unitType: OfficeType.InFlat },
    { commercialType: CommercialType.Office, unitType: OfficeType.Detached },
    { commercialType: CommercialType.Warehouse },
  ],
});

testKind('land', {
  open: () => createForm(newLandValues()),
  pages: (values) => (hasCrops(values) ? [LandFeatures, CropInformation] : [LandFeatures]),
  toRecord: newLandRecord,
  types: Object.values(LandType).map((landType) => ({ landType })),
});

testKind('a plot', {
  open: () => createForm(newPlotValues()),
  pages: () => [ZoningInformation],
  toRecord: newPlotRecord,
  types: [{ plotType: PlotType.Residential }, { plotType: PlotType.Village }],
});

for (const country of ['Turkey', 'Spain'] as const) {
  testKind(`a home in ${country}`, {
    open() {
      const form = createForm(newHousingValues(), { complete: (given) => withUsualValues(given, t) });
      const usual = { Room: 3, LivingRoom: 1, BathRoom: 2, Age: 9 };
      form.know('usual', { countryId: Countries[country], answersByType: { 10: usual, 20: usual } });
      return form;
    },
    pages: () => [ResidentialFeatures, AdditionalFeatures],
    toRecord: newHousingRecord,
    types: [
      { housingType: HousingType.Flat, apartmentType: 10 },
      { housingType: HousingType.Flat, apartmentType: STUDIO },
      { housingType: HousingType.Detached },
    ],
  });
}

test('what a listing has filled in is sent, unless the user has seen the field and then hidden it', () => {
  const form = createForm({ age: '', area: '' });
  form.know('openingListing', { age: '30', area: '90' });
  form.show('age')();
  expect(form.valuesOf([form.watchFields()])).toEqual({ age: '', area: '90' });
});
