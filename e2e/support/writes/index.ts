import { agents } from './agents';
import { contacts } from './contacts';
import { listings } from './listings';
import { messages } from './messages';
import { settings } from './settings';
import { signingIn } from './signingIn';
import { valuations } from './valuations';

export type { Scene, Write } from './write';

export const writeGroups = [signingIn, settings, valuations, agents, listings, contacts, messages].flat();
