import {
  commercialAdList,
  commercialLandscapeList,
  commercialPlaceFeatureList,
  commercialPossibilityList,
  commercialProximitySeaList,
  commercialWayOfOfficialAddressList,
  IN_COMPLEX,
} from '@/core/options';
import { meter } from '@/core/reference';
import type { LanguageFile, TextKey } from '@/locales';
import { ChoiceField, type FormProps, FormSection, MultipleChoiceField, NumberField, useValues } from '../../form';
import { limits } from '../../limits';
import { type CommercialValues, isOffice, isShop, isWarehouse } from '../values';

// The fields about the surroundings and the facilities. Both the wizard and the edit form show them.

type Props = FormProps<CommercialValues>;

export function SurroundingsSections({ form }: Props) {
  const values = useValues(form);

  return (
    <>
      {isOffice(values) && (
        <FormSection title="office_features" infoKey="officeAdvertisement">
          <ChoiceField form={form} name="ads" title="step4_ads" options={commercialAdList} />
        </FormSection>
      )}
      {(isShop(values) || isWarehouse(values)) && (
        <FormSection title="shop_characteristics" infoKey="shopCharacteristics">
          <ChoiceField
            form={form}
            name="placeFeature"
            title="step4_commercial_place"
            options={commercialPlaceFeatureList}
          />
          <ChoiceField
            form={form}
            name="wayOfOfficialAddress"
            title="step4_commercial_official"
            options={commercialWayOfOfficialAddressList}
          />
          <ChoiceField
            form={form}
            name="proximitySea"
            title="step4_commercial_sea"
            options={commercialProximitySeaList}
          />
        </FormSection>
      )}
      {isShop(values) && (
        <FormSection title="facade_measurements" infoKey="facadeMeasurements">
          <NumberField
            form={form}
            name="roadOpenFacadeWidth"
            title="step3_ana_cephe_label"
            unit={meter}
            bounds={limits.commercial.firstFaceWidth}
          />
          <NumberField
            form={form}
            name="otherOpenFacadeWidth"
            title="step3_ilinci_label"
            unit={meter}
            bounds={limits.commercial.secondFaceWidth}
          />
        </FormSection>
      )}
    </>
  );
}

const THERMAL_INSULATION = 130;

function facilityOptions(t: LanguageFile, values: CommercialValues) {
  const notOffered = isWarehouse(values) ? [IN_COMPLEX, THERMAL_INSULATION] : [];
  return commercialPossibilityList(t).filter(({ value }) => !notOffered.includes(value));
}

interface FeatureSectionsProps extends Props {
  viewsTitle: TextKey;
  facilitiesTitle: TextKey;
}

export function FeatureSections({ form, viewsTitle, facilitiesTitle }: FeatureSectionsProps) {
  return (
    <>
      <FormSection title="views_landscape" infoKey="viewsLandscape">
        <MultipleChoiceField form={form} name="landscapes" title={viewsTitle} options={commercialLandscapeList} />
      </FormSection>
      <FormSection title="property_features" infoKey="commercialFacilities">
        <MultipleChoiceField form={form} name="possibilities" title={facilitiesTitle} options={facilityOptions} />
      </FormSection>
    </>
  );
}
