/** Shows a console on the page itself, for devices without developer tools. */
export async function loadDebugConsole(): Promise<void> {
  const { default: DebugConsole } = await import('vconsole');
  new DebugConsole();
}
