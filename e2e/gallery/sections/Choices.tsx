/*
 * Puts the choice controls on one scrolling page and drives them from state, so a press goes out
 * through a setter and comes back as a prop. Some controls share state: the result view lists what
 * the "View" selection collected in `seen`, and both switches are given the setter of `isOn`.
 * Steps, StarRating and ProgressBar get fixed values.
 */
import { useState } from 'react';
import {
  CheckBox,
  Layout,
  PillButton,
  ProgressBar,
  Selection,
  Slider,
  StarRating,
  Steps,
  Switch,
  sharedStyles,
  Tabs,
  View,
} from '@/components';
import type { SelectOption } from '@/core/options';

/**
 * The value of an option is its position: ['Stove', 'Central'] becomes values 0 and 1. Reordering
 * the labels therefore changes the values.
 */
const optionsOf = (labels: string[]) => labels.map((label, value) => ({ label, value }));

/**
 * "Election" is written out because optionsOf sets no isDisabled; its value 2 continues the 0 and
 * 1 before it.
 */
const tabs = [...optionsOf(['Trend', 'Census']), { label: 'Election', value: 2, isDisabled: true }];
const heating = optionsOf(['Stove', 'Central', 'Underfloor', 'Air conditioner']);
const views = optionsOf(['City', 'Nature', 'Lake', 'Sea']);

export default function Choices() {
  const [tab, setTab] = useState(tabs[0]);
  // Starts as the very object in the list, here "Central", not a copy of it.
  const [heat, setHeat] = useState(heating[1]);
  // The type argument is needed because an empty array alone tells the compiler nothing about its
  // items.
  const [seen, setSeen] = useState<SelectOption<number>[]>([]);
  const [isOn, setIsOn] = useState(true);
  const [agrees, setAgrees] = useState(false);
  // Holds the title of the chosen pill. The pill with that title is disabled, so pressing
  // "Üsküdar" disables it and enables "Kadıköy" again.
  const [region, setRegion] = useState('Kadıköy');
  // A single value still travels as an array, because the range slider below uses the same props
  // with two entries.
  const [radius, setRadius] = useState([1500]);
  // Both ends, 50 and 1000, are among the sliderValues given to the area slider.
  const [area, setArea] = useState([50, 1000]);

  return (
    <Layout scroll header={{ title: 'Choices', left: 'back' }} contentContainerStyle={sharedStyles.pageContainer}>
      <Steps items={optionsOf(['Address', 'Type', 'Features', 'Facilities'])} active={3} />
      <Tabs tabs={tabs} activeTab={tab} setActiveTab={setTab} />
      <Slider label="Radius" unit="m" min={150} max={15000} values={radius} setValues={setRadius} />
      <Slider
        label="Area"
        unit="m²"
        isRequired
        sliderValues={[0, 50, 100, 250, 1000, 100000]}
        values={area}
        setValues={setArea}
      />
      <Selection title="Heating" isRequired items={heating} selected={heat} setSelected={setHeat} />
      <Selection title="View" isMultiple items={views} selected={seen} setSelected={setSeen} />
      <Selection title="Chosen views" isResultView items={seen} />
      <Switch label="Notifications" description="Tell me about new listings." value={isOn} onValueChange={setIsOn} />
      <Switch label="Saving" value disabled onValueChange={setIsOn} />
      <CheckBox isRequired labelExtra="The terms " label="suit me." state={agrees} stateFunc={setAgrees} />
      <View style={sharedStyles.flexDirectionRow}>
        {['Kadıköy', 'Üsküdar'].map((name) => (
          <PillButton key={name} title={name} disabled={name === region} onPress={() => setRegion(name)} />
        ))}
      </View>
      <StarRating rate={3.5} size={16} showText commentCount={12} commentLabel />
      <ProgressBar rate={75} />
    </Layout>
  );
}
