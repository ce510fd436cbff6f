test('changes are read at once: those of this page while it starts, those of other tabs later', async () => {
  jest.useFakeTimers();
  const { deviceDatabase } = await import('./deviceDatabase');
  const { keyValueStore } = await import('./keyValueStore');

  await keyValueStore.setItem('language', 'da');
  await expect(keyValueStore.getItem('language')).resolves.toBe('da');
  await keyValueStore.multiRemove(['language']);
  await expect(keyValueStore.getItem('language')).resolves.toBeNull();

  await expect(keyValueStore.getItem('terms')).resolves.toBeNull();
  await deviceDatabase.set('entries', 'terms', '2');
  jest.advanceTimersByTime(1000);
  await expect(keyValueStore.getItem('terms')).resolves.toBe('2');
});
