import { formColumn, Slider, View } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { StepProps } from '../modes';
import { areaStops, listingAgeScale, priceStops } from '../scales';

export function Intervals({ mode, draft, onChange }: StepProps) {
  const { t } = useLanguageContext();
  const { alarm_duration, alarm_duration2 } = t.locale;

  return (
    <View style={formColumn}>
      <Slider
        label={t.locale.alarm_bruarea}
        unit="m²"
        sliderValues={areaStops}
        values={draft.area}
        setValues={([least = 0, most = 0]) => onChange({ ...draft, area: [least, most] })}
      />
      <Slider
        label={t.locale.alarm_pricing}
        unit="₺"
        sliderValues={priceStops(draft.type)}
        values={draft.price}
        setValues={([least = 0, most = 0]) => onChange({ ...draft, price: [least, most] })}
      />
      <Slider
        label={mode === 'add' ? `${alarm_duration} ${draft.listingAge} ${alarm_duration2}` : alarm_duration}
        unit={t.locale.day}
        {...listingAgeScale}
        values={[draft.listingAge]}
        setValues={([listingAge = 0]) => onChange({ ...draft, listingAge })}
      />
    </View>
  );
}
