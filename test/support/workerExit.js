// A worker with nothing left to do takes longer to free its memory than Jest waits, and is then reported as leaking.
// A real leak still is: with work left, "beforeExit" never comes.
if (process.send) process.once('beforeExit', () => process.exit());
