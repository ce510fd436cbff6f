const colors = [
  { id: 'red', color: '#D81B60' },
  { id: 'pink', color: '#EC407A' },
  { id: 'violet', color: '#AB47BC' },
  { id: 'deeppuple', color: '#7E57C2' },
  { id: 'indigo', color: '#7986CB' },
  { id: 'blue', color: '#64B5F6' },
  { id: 'lightblue', color: '#4FC3F7' },
  { id: 'teal', color: '#80CBC4' },
  { id: 'green', color: '#81C784' },
  { id: 'lightgreen', color: '#9CCC65' },
  { id: 'lime', color: '#D4E157' },
  { id: 'yellow', color: '#FFEE58' },
  { id: 'amber', color: '#FFCA28' },
  { id: 'orange', color: '#FF9800' },
  { id: 'deeporange', color: '#FF5722' },
];

export const testColors = colors.map((color, name) => ({ ...color, name }));
