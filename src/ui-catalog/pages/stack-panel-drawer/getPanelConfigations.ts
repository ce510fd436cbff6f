export const getPanelConfigations = (bottomInset: number, headerHeightC: number) =>
  [
    { key: 'A', headerHeight: 200, nextupHeight: 200 },
    { key: 'B', headerHeight: 100, nextupHeight: 60 },
    { key: 'C', headerHeight: headerHeightC, nextupHeight: 60 },
    { key: 'D', headerHeight: 120, nextupHeight: 60 },
    { key: 'E', headerHeight: 80, nextupHeight: 60 },
    { key: 'F', headerHeight: 80, nextupHeight: 60 },
  ].map((panel, index) => ({
    ...panel,
    index,
    nextupHeight: panel.nextupHeight + bottomInset,
  }));
