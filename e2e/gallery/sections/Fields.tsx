/*
 * Lays out the form inputs on one keyboard-aware page, with the editable ones backed by their own
 * state. Part of that state is printed as JSON at the end, which shows the exact values the inputs
 * hand to their setters. The area input and the "Continue" button both work from areaLimits, so
 * the field and the button apply the same limits.
 */
import { useState } from 'react';
import {
  Button,
  DatePicker,
  DateRangePicker,
  type DateRangeValue,
  FilePicker,
  Layout,
  LocationInput,
  NumberInput,
  problemOf,
  sharedStyles,
  Text,
  TextInput,
  View,
} from '@/components';

/**
 * Spread into both NumberInput and problemOf; a limit changed here changes for both at once.
 */
const areaLimits = { isRequired: true, minimumValue: 10, maximumValue: 5000 };

export default function Fields() {
  const [name, setName] = useState('');
  const [note, setNote] = useState('');
  const [place, setPlace] = useState('');
  // JSON.stringify drops undefined keys, so with the initial values the printed state is just
  // {"area":"120"}.
  const [height, setHeight] = useState<string>();
  const [isFree, setIsFree] = useState(false);
  // Kept as text, not as a number. The start value 120 lies within 10 to 5000 and below the
  // warning value of 500. An area of 600 exceeds the warning value but not the limit, and
  // problemOf isn't given the warning value, so a warning alone can't disable the button.
  const [area, setArea] = useState<string | undefined>('120');
  const [range, setRange] = useState<DateRangeValue>();
  // Months count from 0, so this is 28 September 2025 in local time.
  const [day, setDay] = useState(new Date(2025, 8, 28));
  const [base64, setBase64] = useState<string>();

  return (
    <Layout keyboard header={{ title: 'Fields', left: 'back' }} contentContainerStyle={sharedStyles.pageContainer}>
      <TextInput label="Name" isRequired iconLeft="user" value={name} onChangeText={setName} onClearButton={setName} />
      <NumberInput
        title="Height"
        allowDecimal
        amount={0.5}
        value={height}
        setValue={setHeight}
        {...{ isFree, setIsFree }}
      />
      <NumberInput
        title="Area"
        {...areaLimits}
        maximumWarningValue={500}
        warning="That is unusually large."
        value={area}
        setValue={setArea}
      />
      <Button disabled={!!problemOf(area, { ...areaLimits, locale: 'en-US' })}>Continue</Button>
      <DateRangePicker label="Period" isRequired value={range} setValue={setRange} />
      <View style={[sharedStyles.flexDirectionRow, sharedStyles.gap10]}>
        <DatePicker label="Day" date={day} setDate={setDay} contentContainerStyle={sharedStyles.flex1} />
        <TextInput
          label="Read only"
          editable={false}
          value="Ada Lovelace"
          iconRight="lock1"
          containerStyle={sharedStyles.flex1}
        />
      </View>
      <LocationInput label="Place" value={place} onChangeText={setPlace} />
      <FilePicker label="Certificate" isRequired setBase64={setBase64} />
      <TextInput placeholder="Note" isRequired multiline expandMultiline value={note} onChangeText={setNote} />
      <Text testID="state">{JSON.stringify({ height, area, range, base64 })}</Text>
    </Layout>
  );
}
