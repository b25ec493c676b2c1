import { useState } from 'react';
import { Layout, Select, sharedStyles } from '@/components';
import { useThemeContext } from '@/contexts';
import type { SelectOption } from '@/core/options';

const optionsOf = (labels: string[]) => labels.map((label, value) => ({ label, value }));

const cities = optionsOf(['İzmir', 'Çankırı', 'Kırklareli', 'Ankara', 'İstanbul', 'Ağrı', 'Adana', 'Bursa']);
const numbered = optionsOf(Array.from({ length: 1000 }, (_, index) => `Option ${index + 1}`));
const orders = optionsOf(['Newest', 'Cheapest', 'Largest']);

export default function Selects() {
  const { colors } = useThemeContext();
  const [city, setCity] = useState<SelectOption<number>>();
  const [types, setTypes] = useState<SelectOption<string>[]>([]);
  const [order, setOrder] = useState(orders[0]);
  const [many, setMany] = useState<SelectOption<number>>();
  const contactTypes: SelectOption<string>[] = [
    { label: 'Buyer', value: 'buyer', icon: 'circle-fill', color: colors.calendarBuyer },
    { label: 'Seller', value: 'seller', icon: 'circle-fill', color: colors.calendarSeller },
    { label: 'Other', value: 'other', icon: 'circle-fill', color: colors.calendarOther },
  ];

  return (
    <Layout scroll header={{ title: 'Selects', left: 'back' }} contentContainerStyle={sharedStyles.pageContainer}>
      <Select
        type="half"
        label="City"
        placeholder="Choose"
        search
        sort
        isRequired
        options={cities}
        selected={city}
        setSelected={setCity}
        onClearButton={() => setCity(undefined)}
      />
      <Select
        type="half"
        label="Contact types"
        multiselect
        options={contactTypes}
        selected={types}
        onSelectAfter={setTypes}
      />
      <Select type="bubble" label="Order" options={orders} selected={order} setSelected={setOrder} />
      <Select label="Home town" placeholder="Choose" options={cities} selected={city} setSelected={setCity} />
      <Select type="half" label="A thousand" options={numbered} selected={many} setSelected={setMany} />
      <Select type="half" title="County" placeholder="Loading" isLoading isDisable isRequired />
    </Layout>
  );
}
