// Several screens and the demo share each of these small modules. In a browser each would therefore
// be a file of its own, and the first screen would wait for them all. Imported here, they are part of
// the app's first file.
import '~/api/types/accounts';
import '~/api/types/bankId';
import '~/api/types/CurrencyCode';
import '~/api/types/foreignTransfers';
import '~/api/types/futurePayments';
import '~/api/types/receivers';
import '~/api/types/signing';
import '~/content/dataContext/BankProduct';
import '~/content/dataContext/LoginDescriptor';
import '~/content/dataContext/MandatoryFieldConfig';
