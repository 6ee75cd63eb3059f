type Events = {
  TENANT_DATA_CHANGED: { success: boolean };
  BOOKINGS_REFRESH: object;
  STREAM_ACTIVE: object;
  I18N_MAYBE_CHANGED: object;
};

const listeners = new Set<{ name: keyof Events; listener: (details: never) => void }>();

/** Notices between parts of the app that don't know each other. */
export const events = {
  emit<Name extends keyof Events>(name: Name, details: Events[Name]): void {
    for (const entry of [...listeners]) if (entry.name === name) entry.listener(details as never);
  },

  /** Answers the function that stops listening. */
  listen<Name extends keyof Events>(name: Name, listener: (details: Events[Name]) => void): () => void {
    const entry = { name, listener };
    listeners.add(entry);
    return () => void listeners.delete(entry);
  },
};
