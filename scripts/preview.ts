import { SANDBOX_PORT } from '../config/ports';
import { type Sandbox, sampleAccounts, startSandbox } from '../sandbox';

/** Starts the sandbox for a person to use: on fixed ports, printing the codes that it "sends". */
export async function startPreviewSandbox(host?: string): Promise<Sandbox> {
  const sandbox = await startSandbox({ host, port: SANDBOX_PORT, log: console.log });
  console.log(`\nThe sandbox answers on ${sandbox.origins.service}. Sample accounts:`);
  for (const [role, { email, password }] of Object.entries(sampleAccounts)) {
    console.log(`  ${role.padEnd(8)} ${email}  ${password}`);
  }
  return sandbox;
}
