export const swipeToApprove = async (page) => {
  const handle = page.getByTestId('swipeToApproveHandle').locator('visible=true').last();
  // The bar has to come to rest. On a busy machine it may have moved on after that.
  await handle.hover();
  const { x, y, height } = await handle.boundingBox();
  await page.mouse.move(x + height / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + 400, y + height / 2, { steps: 20 });
  await page.mouse.up();
};
