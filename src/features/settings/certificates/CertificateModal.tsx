import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DatePicker, FilePicker, Modal, NumberInput, TextInput, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { UserCertificates } from '@/core/records/certificate';
import { useWrite } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';
import { addCertificate } from '../api';

interface CertificateModalProps {
  userId: string;
  isVisible: boolean;
  /**
   * The number of times that the form has been opened. With it, a slow upload from an earlier opening neither closes
   * nor blocks the form.
   */
  showing: number;
  onClose: (showing: number) => void;
  onAdded: (answer: UserCertificates) => void;
}

/**
 * The form for a new certificate. Until the certificates screen closes, the form keeps what was entered, since the next
 * certificate may come from the same school.
 */
export function CertificateModal({ userId, isVisible, showing, onClose, onAdded }: CertificateModalProps) {
  const { theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const [file, setFile] = useState<string>();
  const [texts, setTexts] = useState({ title: '', description: '', educator: '', city: '' });
  const [dates, setDates] = useState(() => ({
    certificateDate: new Date(),
    educationStartDate: new Date(),
    educationEndDate: new Date(),
  }));
  const [educationHour, setEducationHour] = useState<string | undefined>('0');
  const { isRunning, run } = useWrite<number>('runsAlongside');

  function onSubmit() {
    if (!texts.title || !file) {
      dialogs.alert('', t.locale.p_filldata, [{ text: t.locale.ok }], { userInterfaceStyle: theme });
      return;
    }
    const details = {
      ...texts,
      certificateDate: dates.certificateDate.toISOString(),
      educationStartDate: dates.educationStartDate.toISOString(),
      educationEndDate: dates.educationEndDate.toISOString(),
      educationHour,
    };
    void run((_, step) => addCertificate(userId, file, details, language, step), {
      name: showing,
      logLine: 'Error during certificate submission:',
      failureMessage: t.locale.error,
      onDone(answer) {
        onAdded(answer);
        onClose(showing);
      },
    });
  }

  const text = (name: keyof typeof texts, label: string) => ({
    label,
    placeholder: label,
    value: texts[name],
    onChangeText: (value: string) => setTexts({ ...texts, [name]: value }),
  });
  const date = (name: keyof typeof dates, label: string) => (
    <View style={styles.half}>
      <DatePicker label={label} date={dates[name]} setDate={(value) => setDates({ ...dates, [name]: value })} />
    </View>
  );

  return (
    <Modal
      visible={isVisible}
      setIsModalVisible={() => onClose(showing)}
      title={t.locale.cert_add}
      showClose
      onFilter={onSubmit}
      loadingFilter={isRunning(showing)}
      style={styles.form}
    >
      <FilePicker
        isRequired
        label={t.locale.agent_certs_file}
        value={file ? t.locale.file_loaded : t.locale.p_avatar_note}
        triggerRequired={!file}
        setBase64={setFile}
      />
      <TextInput isRequired {...text('title', t.locale.cert_title)} />
      <TextInput
        multiline
        numberOfLines={5}
        maxLength={200}
        textInputContainerStyle={styles.description}
        {...text('description', t.locale.cert_desc)}
      />
      <View style={styles.pair}>
        <TextInput containerStyle={styles.half} {...text('educator', t.locale.cert_educator)} />
        <TextInput containerStyle={styles.half} {...text('city', t.locale.cert_city)} />
      </View>
      <View style={styles.pair}>
        {date('certificateDate', t.locale.cert_date)}
        {date('educationStartDate', t.locale.cert_start_date)}
      </View>
      <View style={styles.pair}>
        {date('educationEndDate', t.locale.cert_end_date)}
        <View style={styles.half}>
          <NumberInput title={t.locale.duration_hour} value={educationHour} setValue={setEducationHour} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
  pair: { flexDirection: 'row', alignItems: 'flex-end', gap: 10 },
  half: { flex: 1 },
  description: { height: 200, maxHeight: 200 },
});
