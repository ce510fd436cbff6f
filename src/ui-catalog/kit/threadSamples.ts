const reply = 'Dig: Hej Thomas, Jeg vil gerne hvis du kigger';

/** Three conversations, as rows of their list. */
export const threadSamples = [
  {
    title: 'Økonomisk rådgivning',
    subtitle: reply,
    initials: 'TM',
    date: '12 apr. 2010',
    icons: ['attachments', 'lock'],
    unreadMessages: false,
  },
  {
    title: 'Oprettelse af konto',
    subtitle: reply,
    initials: 'KH',
    date: '12 apr. 2010',
    icons: ['attachments'],
    unreadMessages: true,
  },
  {
    title: 'Oprettelse af extra lang titel',
    subtitle:
      'Dig: Lorem ipsum dolor sit amet, consectetur adipiscing elit sed do eiusmod. Ut enim ad minim veniam, quis nostrud exercitation ullamco.',
    initials: 'SE',
    date: '12 apr. 2010',
    icons: ['attachments'],
    unreadMessages: true,
  },
] as const;
