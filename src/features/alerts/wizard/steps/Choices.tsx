import { Selection } from '@/components';
import type { SelectOption } from '@/core/options';

interface ChoiceProps<Chosen, Changed = Chosen> {
  title: string;
  options: SelectOption<number>[];
  value: Chosen;
  onChange: (value: Changed) => void;
}

/** A single choice. The draft holds the code of the chosen option, but the chips work with whole options. */
export function SingleChoice({ title, options, value, onChange }: ChoiceProps<number | undefined, number>) {
  const selected = options.find((option) => option.value === value);
  return (
    <Selection title={title} items={options} selected={selected} setSelected={(option) => onChange(option.value)} />
  );
}

export function MultipleChoice({ title, options, value, onChange }: ChoiceProps<number[]>) {
  return (
    <Selection
      isMultiple
      title={title}
      items={options}
      selected={options.filter((option) => value.includes(option.value))}
      setSelected={(chosen) => onChange(chosen.map((option) => option.value))}
    />
  );
}
