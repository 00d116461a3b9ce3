let running: Promise<boolean> | undefined;

/**
 * An order's payment is completed, checked and given up one after the other. Side by side an order would be cancelled
 * although it is being paid. An action tells whether it has settled the order: what waited for it is not done then.
 */
export async function takeTurn(action: () => Promise<boolean>) {
  while (running) if (await running) return;
  const turn = action();
  running = turn.catch(() => false);
  try {
    await turn;
  } finally {
    running = undefined;
  }
}
