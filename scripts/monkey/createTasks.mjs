/** What the receiver of a bill wants to know. */
const billDetails = {
  DK: { Name: ['Anna Holm'], Adresse: ['Engvej 3', '', '8600', 'Silkeborg'] },
  NO: { KID: ['4071826343'] },
  SE: {},
};
// Both keys hold one object, so a row changed for DK changes for FO too.
billDetails.FO = billDetails.DK;

/**
 * Whole tasks of a customer, which chance alone seldom gets through. They begin where the tabs are, and
 * leave to chance what comes after the approval. `approve` may change much before it does so.
 */
export const createTasks = ({ page, country, choose, approve }) => {
  // What is covered stays in the page.
  const find = (control) => control.and(page.locator(':not([inert] *)')).locator('visible=true');
  // Takes the first match in the document that passes find. The click itself waits for the control
  // to appear, so tasks need no pauses between presses.
  const pressId = (id) => find(page.getByTestId(id)).first().click();
  // A string fits any part of a button's name, whatever the case. Where a longer name could get in
  // the way, callers pass a pattern with ^ or $ instead.
  const press = (name) => find(page.getByRole('button', { name })).first().click();
  // Here the whole text must match, and the last match is pressed, not the first as in pressId and
  // press.
  const pressText = (text) =>
    find(page.getByText(text, { exact: true }))
      .last()
      .click();
  const pressSwitch = () => find(page.getByRole('switch')).last().click();

  // Opens the row whose name begins with the given text and fills its fields by position. An empty
  // text clears its field: the DK address puts Engvej 3 in field 0, leaves field 1 empty and puts
  // 8600 in field 2. The row becomes part of a pattern unescaped, so it must hold no characters
  // that are special there.
  const fillIn = async (row, texts) => {
    await press(new RegExp(`^${row}`));
    for (const [index, text] of texts.entries()) {
      await find(page.getByTestId('textInputFiled')).nth(index).fill(text);
    }
    await pressId('stringInputConfirmationButton');
  };
  // Options count from 0, so 2 takes the third.
  const chooseIn = async (row, option = 0) => {
    await press(new RegExp(`^${row}`));
    await find(page.getByTestId('selectableElementId')).nth(option).click();
  };
  const chooseDay = async (row) => {
    await press(row);
    // A day is a button whose name ends in four digits, as a year does. Disabled ones are left
    // out, and the last of the rest is taken.
    await find(page.getByRole('button', { name: /\d{4}$/, disabled: false }))
      .last()
      .click();
  };

  /** A tab shows what was open there before. */
  const openTab = async (id) => {
    await pressId(id);
    const back = find(page.getByRole('button', { name: 'Tilbage' }));
    // Unlike a click, count doesn't wait. Without this pause, and the one after each step back,
    // the loop could end before the button for going back is drawn.
    await page.waitForTimeout(500);
    while (await back.count()) {
      await back.first().click();
      await page.waitForTimeout(500);
    }
  };

  const openAgreements = async (kind) => {
    await openTab('N5MenuTab');
    await press('Betalinger');
    await press(kind);
  };
  const pressOption = async (option) => {
    // Fits names with a text, a comma and then something other than a digit: "Husleje, Muligheder"
    // fits, "Husleje, 500" doesn't. The choice below counts from 0, so a 4 needs five such
    // buttons; with fewer, the click waits in vain.
    const menus = find(page.getByRole('button', { name: /^[^,\d]+, \D/ }));
    await menus.first().waitFor();
    // The first transfer is a pension's, which stays as it is.
    await menus.nth(choose([1, 2, 3, 4])).click();
    await pressText(option);
  };

  const openPaymentToCome = async (option) => {
    await openTab('N5FinancialOverviewTab');
    await press(/Kontonummer/);
    await pressId('futurePaymentButton');
    // The account has a menu of that name, too.
    await find(page.getByTestId('futurePaymentItem').getByRole('button', { name: 'Muligheder' }))
      .nth(choose([0, 1, 2]))
      .click();
    await pressText(option);
  };

  const beginPayment = async (tab) => {
    await pressId('quickAccessButton');
    await press(tab);
    // One key of 1, 2 or 5 and then one of 0 or 5 type numbers from 10 to 55. The first is never
    // 0, so the amount isn't either.
    await pressId(`numKeyboard${choose([1, 2, 5])}`);
    await pressId(`numKeyboard${choose([0, 5])}`);
    await press('Næste');
    // Pays from option 0 or 1. The transfer picks 2 or 3 as its receiver, so the two indexes never
    // meet.
    await pressId(`AccountFrom-accountListTarnOption-${choose([0, 1])}`);
  };
  const approvePayment = async () => {
    // Two times in three the payment is approved; otherwise it is only saved, and approve isn't
    // called.
    if (choose([true, true, false])) {
      return approve();
    }
    await pressSwitch();
    await press('Gem');
  };

  // Nothing runs until a task is called. Choices are made during the run, so the same task can
  // take another way each time.
  const tasks = {
    transfer: async () => {
      await beginPayment('Overfør');
      await pressId(`AccountTo-accountListTarnOption-${choose([2, 3])}`);
      await approve();
    },
    'pay a bill': async () => {
      await beginPayment(/^(Indbetalingskort|Betaling|Betalning)$/);
      await press(/Puls/);
      // Rows are filled in the order in which billDetails lists them. SE has none, so nothing is
      // filled in there.
      for (const [row, texts] of Object.entries(billDetails[country])) {
        await fillIn(row, texts);
      }
      if (country !== 'NO') {
        await pressId('panelHeaderApprove');
      }
      // Only DK and FO have a name among their details, so only they get this text.
      if (billDetails[country].Name) {
        await fillIn('Tekst til modtager', ['Kontingent']);
      }
      await approvePayment();
    },
    'pay abroad': async () => {
      await beginPayment('Udland');
      // Looks for two capitals with ten digits right after them, as in an IBAN written without
      // spaces.
      await press(/[A-Z]{2}\d{10}/);
      await pressId('panelHeaderRecipientInfo');
      await fillIn('Meddelelse til modtager', ['Faktura 2207']);
      await pressId('panelHeaderApprove');
      await approvePayment();
    },
    'approve what was saved': async () => {
      await openTab('N5ActionCenterTab');
      await pressId('paymentButton');
      await press('Vælg alle');
      await press(/^Godkend/);
      await approve();
    },
    'change what was saved': async () => {
      await openTab('N5ActionCenterTab');
      await pressId('paymentButton');
      // The comma keeps out "Vælg alle", which would mark the whole list.
      await find(page.getByRole('button', { name: /^Vælg, / }))
        .nth(choose([0, 1, 2, 3]))
        .click();
      await pressText('Redigér');
      await approve();
    },
    'change a payment to come': async () => {
      await openPaymentToCome('Redigér');
      await approve();
    },
    'delete a payment': async () => {
      await openPaymentToCome('Slet');
      // The first press of this word chose the option in the menu; this one answers the question
      // that follows. The task ends without approve.
      await pressText('Slet');
    },
    'transfer every month': async () => {
      await openAgreements('Faste overførsler');
      await pressId('addNewTransfer');
      await pressId('amountRowId');
      await pressId(`numKeyboard${choose([1, 2, 5])}`);
      await pressId('rightButtonId');
      // Row 0 is opened and given an account before row 1. An account is known by a sum with a
      // space after it, such as "250,00 kr".
      for (const row of [0, 1]) {
        await find(page.getByTestId('accountRow')).nth(row).click();
        await press(/\d,\d\d /);
      }
      await chooseIn('Betalingsinterval', 2);
      await chooseDay('Startdato');
      await pressId('confirmationTransferButton');
      await approve();
    },
    'end an agreement': async () => {
      // Chosen once and kept, because both the list to open and the last press depend on it.
      const isTransfer = choose([true, false]);
      await openAgreements(isTransfer ? 'Faste overførsler' : /^(Betalingservice|Autogiro)$/);
      await pressOption('Slet');
      if (!isTransfer) {
        await pressId('Accept');
      }
    },
    'buy a share': async () => {
      await openTab('N5InvestmentOverview');
      await press(/Dagens ændring/);
      await press(/Energi|Forsikring|Programvare|Trä/);
      await press('Køb');
      await pressId('panelHeaderTradePanelCustodyAccount');
      await press(/7024183300/);
      await press('Marked med limit');
      // Only SE has to choose a day before the order can go on.
      if (country === 'SE') {
        await chooseDay('Expiry date');
      }
      await press('+1');
      await press('Køb');
      await approve();
    },
    'write to the bank': async () => {
      await openTab('N5ActionCenterTab');
      await pressId('messagesButton');
      await press('Ny besked');
      for (const row of ['Fra', 'Kategori', 'Modtager']) {
        await chooseIn(row);
      }
      await fillIn('Overskrift', ['Faktura 2207']);
      await press('Ok');
      // Goes past find, so hidden or covered text boxes count too when the last one is taken.
      await page.getByRole('textbox').last().fill('Hej');
      await press('Godkend');
    },
  };
  // Other banks take no orders of cards in the app.
  if (country === 'DK') {
    tasks['order a card'] = async () => {
      await openTab('N5MenuTab');
      await press('Mine kort');
      await press('Bestil kort');
      await press(/^Vælg konto/);
      await press(/^Lønkonto/);
      await press(/^Vælg korttype/);
      await press(/^Visa Classic/);
      await pressSwitch();
      await press('Bestil kort');
    };
  }
  if (country !== 'FO') {
    tasks['pay bills from another account'] = async () => {
      await openAgreements(/^(Betalingservice|Autogiro)$/);
      await pressOption('Redigér');
      await press(/^Fra konto/);
      await find(page.getByRole('button', { name: /\d,\d\d/, disabled: false }))
        .nth(choose([0, 1, 2]))
        .click();
      await press(/^(Gem|Opret)$/);
      await approve();
    };
  }
  if (country === 'NO' || country === 'SE') {
    tasks['pay an e-invoice'] = async () => {
      await openTab('N5ActionCenterTab');
      await press(/^eFaktura/);
      // Takes the first invoice, whereas the task for saved payments picks one of four.
      await press(/^Vælg, /);
      await pressText('Redigér');
      await approve();
    };
    tasks['pay e-invoices together'] = async () => {
      await openTab('N5ActionCenterTab');
      await press(/^eFaktura/);
      await press('Vælg alle');
      await press(/^Godkend/);
      await approve();
    };
  }
  if (country === 'SE') {
    tasks['move money to or from a custody account'] = async () => {
      await openTab('N5InvestmentOverview');
      await press(/Investeringssparkonto/);
      await press('Insättning/uttag');
      await approve();
    };
    tasks['buy funds'] = async () => {
      await openTab('N5InvestmentOverview');
      await press('Buy funds');
      await find(page.getByRole('checkbox')).first().click();
      await press(/^Køb/);
      await approve();
    };
  }
  if (country === 'DK' || country === 'FO') {
    tasks['change what is transferred every month'] = async () => {
      await openAgreements('Faste overførsler');
      await pressOption('Redigér');
      await pressId('amountRowId');
      await pressId(`numKeyboard${choose([1, 2, 5])}`);
      await pressId('rightButtonId');
      await pressId('confirmationTransferButton');
      await approve();
    };
  }
  // Eleven tasks are common to all countries. With the blocks above, DK and NO have 14, SE has 16
  // and FO has 12.
  return tasks;
};
