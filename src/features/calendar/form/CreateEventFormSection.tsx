import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Divider, sharedStyles } from '@/components';
import type { IconName } from '@/core/icons';
import { SectionTitle } from '../SectionTitle';

interface CreateEventFormSectionProps {
  title: string;
  icon: IconName;
  children: ReactNode;
}

export function CreateEventFormSection({ title, icon, children }: CreateEventFormSectionProps) {
  return (
    <View style={sharedStyles.gap15}>
      <View style={sharedStyles.gap10}>
        <SectionTitle title={title} icon={icon} />
        <Divider />
      </View>
      {children}
    </View>
  );
}
