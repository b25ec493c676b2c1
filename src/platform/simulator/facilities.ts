/** The facilities whose operations tests can read back and make fail. */
interface Facilities {
  device: import('../interfaces/device').Device;
  dialogs: import('../interfaces/dialogs').Dialogs;
  files: import('../interfaces/files').Files;
  haptics: import('../interfaces/haptics').Haptics;
  keyValueStore: import('../interfaces/keyValueStore').KeyValueStore;
  secureStore: import('../interfaces/secureStore').SecureStore;
  toast: import('../interfaces/toast').Toast;
  transport: import('../interfaces/transport').Transport;
}

export type Facility = keyof Facilities;

/** For instance "files.write". */
export type Operation = { [Name in Facility]: `${Name}.${keyof Facilities[Name] & string}` }[Facility];
