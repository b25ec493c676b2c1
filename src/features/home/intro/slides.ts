import type { ComponentType } from 'react';
import type { LanguageFile } from '@/locales';
import { AgentsPicture } from './pictures/AgentsPicture';
import { AssistantPicture } from './pictures/AssistantPicture';
import { MarketPicture } from './pictures/MarketPicture';
import { ProfessionalPicture } from './pictures/ProfessionalPicture';
import { ValuationPicture } from './pictures/ValuationPicture';

export interface Slide {
  key: string;
  text: string;
  text2: string;
  Picture: ComponentType;
  /** The permission that the slide has explained, and that is asked for as the user leaves it. */
  onLeave?: 'runNotification' | 'runLocation';
}

export function getSlides({ locale }: LanguageFile): Slide[] {
  const texts = (number: 1 | 2 | 3 | 4 | 5, emoji: string) => ({
    text: locale[`intro_${number}`],
    text2: `${emoji} ${locale[`intro_${number}s`]}`,
  });

  return [
    { key: 'one', ...texts(1, '🔔'), Picture: ValuationPicture, onLeave: 'runNotification' },
    { key: 'two', ...texts(2, '🗣️'), Picture: AssistantPicture },
    { key: 'three', ...texts(3, '📍'), Picture: MarketPicture, onLeave: 'runLocation' },
    { key: 'four', ...texts(4, '🫰'), Picture: AgentsPicture },
    { key: 'five', ...texts(5, '💁'), Picture: ProfessionalPicture },
  ];
}
