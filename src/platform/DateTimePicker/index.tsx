import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { DialogCard } from '../dialogs/DialogCard';
import { system } from '../system';
import { withinLimits } from './dateLimits';
import type { DateTimePickerProps } from './interface';

export function DateTimePicker(props: DateTimePickerProps) {
  return system.isIOS ? <WheelDialog {...props} /> : <AndroidDialogs {...props} />;
}

/** iOS has a picker with wheels, but no dialog to show it in. */
function WheelDialog(props: DateTimePickerProps) {
  const [draft, setDraft] = useState(props.value);

  return (
    <DialogCard
      title={props.title}
      scheme={props.theme}
      confirmText={props.confirmText}
      cancelText={props.cancelText}
      onConfirm={() => props.onConfirm(withinLimits(draft, props))}
      onCancel={props.onCancel}
    >
      <NativePicker
        display="spinner"
        value={draft}
        mode={props.mode}
        minimumDate={props.minimumDate}
        maximumDate={props.maximumDate}
        locale={props.locale}
        themeVariant={props.theme}
        onValueChange={(_event, value) => setDraft(value)}
      />
    </DialogCard>
  );
}

/** Android has one dialog for the day and another for the time. */
function AndroidDialogs(props: DateTimePickerProps) {
  const [day, setDay] = useState<Date>();
  const mode = props.mode === 'time' || day ? 'time' : 'date';

  const cancel = useEffectEvent(props.onCancel);
  const choose = useEffectEvent((value: Date) => {
    if (props.mode === 'datetime' && !day) setDay(value);
    else props.onConfirm(withinLimits(value, props));
  });
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode,
      value: day ?? props.value,
      minimumDate: props.minimumDate,
      maximumDate: props.maximumDate,
      is24Hour: true,
      positiveButton: { label: props.confirmText },
      negativeButton: { label: props.cancelText },
      onValueChange: (_event, value) => choose(value),
      onDismiss: () => cancel(),
      // The system opens no dialog for an app that is on its way to the background.
      onError: () => cancel(),
    }),
  );

  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);

  return null;
}
