import dayjs from 'dayjs';
import { useEffect, useEffectEvent } from 'react';
import { openDialog } from '../simulator/dialogs';
import { withinLimits } from './dateLimits';
import type { DateTimePickerProps } from './interface';

const INPUTS = {
  date: { type: 'date', format: 'YYYY-MM-DD' },
  time: { type: 'time', format: 'HH:mm' },
  datetime: { type: 'datetime-local', format: 'YYYY-MM-DDTHH:mm' },
};

export function DateTimePicker(props: DateTimePickerProps) {
  const cancel = useEffectEvent(props.onCancel);
  const confirm = useEffectEvent((text: string) => {
    const [day, time] = dayjs(props.value).format('YYYY-MM-DDTHH:mm:ss').split('T');
    const whole = { date: `${text}T${time}`, time: `${day}T${text}`, datetime: text }[props.mode];
    props.onConfirm(withinLimits(text ? dayjs(whole).toDate() : props.value, props));
  });
  const open = useEffectEvent(() => {
    const { type, format } = INPUTS[props.mode];
    const limit = (date?: Date) => (date && props.mode !== 'time' ? dayjs(date).format(format) : '');
    return openDialog({
      title: props.title ?? '',
      input: {
        type,
        value: dayjs(props.value).format(format),
        min: limit(props.minimumDate),
        max: limit(props.maximumDate),
      },
      buttons: [
        { text: props.cancelText, style: 'cancel', onPress: () => cancel() },
        { text: props.confirmText, onPress: (text) => confirm(text) },
      ],
      userInterfaceStyle: props.theme,
    });
  });

  useEffect(() => open(), []);

  return null;
}
