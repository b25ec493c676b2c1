/** A record of the app's with nothing left out, which is how the sandbox keeps it. Faults spoil it on the way out. */
export type Complete<Fields> = { [Name in keyof Fields]-?: NonNullable<Fields[Name]> };
