import type { UserData } from '../../services/types/user';

/** Runs a report. Whatever goes wrong in it ends here: reporting never disturbs its caller. */
export async function quietly(report: () => unknown): Promise<void> {
  try {
    await report();
  } catch {
    // There is nobody to tell.
  }
}

/** What both services say about the signed-in user, or about nobody. */
export function describeUser(user: UserData | null | undefined) {
  return {
    id: user?._id || user?.id || '-',
    email: user?.email ?? '',
    username: user?.profile?.name ?? '',
    role: JSON.stringify(user?.roles ?? {}),
  };
}
